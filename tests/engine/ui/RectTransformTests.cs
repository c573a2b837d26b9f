/*
 * Checks how a RectTransform works out its size, place, turn and scale from its parent and from
 * the window. Each test starts from the panel the constructor hangs on the screen, 200 by 100 with
 * its middle at (300, 670), and adds further rects through New where it needs them. Window swaps
 * the shared UiFrame.PixelSize for part of a test and puts it back.
 */
using System.Numerics;

namespace Trailvex.Engine.Tests;

public sealed class RectTransformTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly RectTransform panel;

    public RectTransformTests()
    {
        panel = New(null, new(200, 100));
        panel.AnchoredPosition = new(30, 85);
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void Anchors_and_offsets_hang_on_the_parent()
    {
        var child = New(panel, default);
        (child.AnchorMin, child.AnchorMax) = (Vector2.Zero, new(1, 0.5f));
        (child.OffsetMin, child.OffsetMax) = (new(10, 5), new(-20, -15));
        // The anchors span 200 by 50 of the panel, so the offsets leave 200 - 10 - 20 = 170 and 50
        // - 5 - 15 = 30. From the panel's middle that is x from -90 to 80 and y from -45 to -15,
        // with its centre at (-5, -30).
        Assert.Equal(new Vector2(170, 30), child.Rect.Size);
        Assert.Equal(new Vector2(-5, -30), child.LocalPosition);
        Assert.Equal(new Vector2(-30, -20), child.SizeDelta);

        panel.SizeDelta = new(300, 200);
        // SizeDelta stays (-30, -20) while the anchored part grows to 300 by 100.
        Assert.Equal(new Vector2(270, 80), child.Rect.Size);
    }

    [Fact]
    public void Corners_turn_and_grow_with_everything_above()
    {
        (panel.Rotation, panel.LocalScale) = (90, new(2));
        var child = New(panel, new(20, 10));
        child.AnchoredPosition = new(50, 0);
        var corners = new Vector2[4];
        // The first corner is (40, -5) in the panel, doubled to (80, -10), turned to (10, 80) and
        // so at (310, 750).
        child.GetWorldCorners(corners);

        // The panel's middle is at (300, 670); its right is up now.
        Assert.Equal([new(310, 750), new(290, 750), new(290, 790), new(310, 790)], corners.Select(Round));
        Assert.Equal(new Vector2(2), child.LossyScale);
        Assert.Equal(new Vector2(3, 4), Round(child.ToLocal(child.ToWorld(new(3, 4)))));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_new_parent_keeps_the_place_in_the_scene_or_in_the_parent(bool keep)
    {
        var child = New(panel, new(20, 10));
        child.AnchoredPosition = new(50, 10);
        var other = New(null, new(100, 100));
        (other.LocalScale, other.Rotation) = (new(0.5f), 30);

        child.SetParent(other, keep);
        // When the place is kept, a turn of -30 cancels the new parent's 30. Otherwise the local
        // values stay and the child jumps on the screen.
        if (keep)
            Assert.Equal((new Vector2(350, 680), new Vector2(1), -30f), (Round(child.Position), Round(child.LossyScale), child.Rotation));
        else
            Assert.Equal((new Vector2(50, 10), Vector2.One, 0f), (child.AnchoredPosition, child.LocalScale, child.Rotation));
    }

    [Fact]
    public void Pixels_follow_the_window()
    {
        using var _ = new Window(new(1080, 2340));
        // This window has two pixels to a unit, so (300, 670) becomes (600, 1340), and 20 pixels
        // to the right are 10 units.
        Assert.Equal(new Vector2(600, 1340), panel.ToScreen(panel.Position));
        Assert.True(panel.FromScreen(new(620, 1340), out var local));
        Assert.Equal(new Vector2(10, 0), Round(local));
    }

    [Fact]
    public void A_taller_window_makes_the_screen_taller_and_tells_those_who_fill_it()
    {
        var page = New(null, default);
        (page.AnchorMin, page.AnchorMax) = (Vector2.Zero, Vector2.One);
        var listener = page.SceneObject.AddComponent<Listener>();
        using var _ = new Window(new(540, 1300));
        Assert.Equal(new Vector2(540, 1300), page.Rect.Size);
        Assert.Equal(1, listener.Calls);
    }

    [Fact]
    public void An_invalid_position_throws_and_names_the_object()
    {
        var error = Assert.Throws<ArgumentException>(() => panel.AnchoredPosition = new(float.NaN, 0));
        Assert.Contains("Panel", error.Message);
        // A scale of zero cannot be undone, so there is no local point to return.
        panel.LocalScale = Vector2.Zero;
        Assert.False(panel.FromScreen(new(1, 1), out _));
    }

    private static RectTransform New(RectTransform? parent, Vector2 size)
    {
        var rect = new SceneObject("Panel", parent).Transform;
        rect.SizeDelta = size;
        return rect;
    }

    private static Vector2 Round(Vector2 v) => new(MathF.Round(v.X, 2), MathF.Round(v.Y, 2));

    private sealed class Listener : Component
    {
        public int Calls;
        protected override void OnRectSizeChanged() => Calls++;
    }

    private sealed class Window : IDisposable
    {
        /// <summary>
        /// Field initialisers run before the constructor's body, so this still reads the old size.
        /// </summary>
        private readonly Vector2 before = UiFrame.PixelSize;
        public Window(Vector2 size) => UiFrame.PixelSize = size;
        public void Dispose() => UiFrame.PixelSize = before;
    }
}
