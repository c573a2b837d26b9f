/*
 * Checks which graphics are drawn, when the screen asks to be drawn again, and which graphic
 * UiFrame.Pick finds under a point. Tests put elements up through Stage.Show, which also lays them
 * out, then change them and read UiFrame or the pixels. The screen is 540 by 1170 units, so (270,
 * 585) is its middle. Watched counts its own draws to show what was left out.
 */
using System.Numerics;
using SkiaSharp;
using static Trailvex.Engine.Tests.SampleLook;

namespace Trailvex.Engine.Tests;

/// <summary>Culling and hit testing.</summary>
public sealed class SightTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void Rows_out_of_sight_are_neither_drawn_nor_laid_out_again_nor_hit()
    {
        RectTransform content = null!;
        Stage.Show(() => Ui.Scroll(out content, Ui.Column([.. Enumerable.Range(0, 1000).Select(_ => Ui.Layer().Size(0, 90).With<Element, Watched>(out var _))]))
            .Size(400, 900)
            .Place(Align.Center));
        host.Png();
        var rows = content.SceneObject.GetComponentsInChildren<Watched>();
        // The view is 900 high and a row 90, so ten rows fit.
        Assert.Equal(10, rows.Take(10).Sum(row => row.Draws));

        // Row 500 starts at 500 * 90 = 45000, which brings it to the top of the view.
        content.AnchoredPosition = new(0, 45_000);
        host.Step();
        host.Png();
        Assert.Equal(10, rows.Skip(500).Take(10).Sum(row => row.Draws));
        Assert.Equal(20, rows.Sum(row => row.Draws));
        // The view reaches from 135 to 1035. The point lies 1035 - 580 = 455 below its top, and
        // 455 / 90 is just over 5, so it hits the sixth visible row. A point at 585 would fall on
        // the edge between two rows.
        Assert.Same(rows[505], UiFrame.Pick(new(270, 580)));
        // Below the view's lower edge at 135, where rows go on but are cut off.
        Assert.Null(UiFrame.Pick(new(270, 100)));
    }

    [Fact]
    public void Only_a_change_draws_the_screen_again()
    {
        var label = Stage.Show(() => Ui.Text("A", Body).Place(Align.Center)).Component;
        host.Step();
        host.Step();
        Assert.False(UiFrame.NeedsDraw);
        (label.Text, label.Transform.LocalScale, label.RaycastTarget) = ("A", Vector2.One, false);
        Assert.False(UiFrame.NeedsDraw);
        label.Text = "B";
        Assert.True(UiFrame.NeedsDraw);
        host.Step();
        label.SceneObject.SetActive(false);
        Assert.True(UiFrame.NeedsDraw);
        host.Step();
        // The label is inactive, so its text is not on the screen.
        label.Text = "C";
        Assert.False(UiFrame.NeedsDraw);
    }

    [Fact]
    public void The_pointer_finds_the_topmost_thing_that_takes_it()
    {
        Shape below = null!, above = null!;
        var layer = Stage.Show(() => Ui.Layer(Ui.Shape(Well).As(out below).Fill(), Ui.Shape(Well).As(out above).Size(100, 100).Place(Align.Center)).Fill());
        Graphic? Found() => UiFrame.Pick(new(270, 585));

        Assert.Same(above, Found());
        above.RaycastTarget = false;
        Assert.Same(below, Found());
        above.RaycastTarget = true;
        var group = above.SceneObject.AddComponent<CanvasGroup>();
        group.Alpha = 0;
        // Being invisible does not keep a graphic from being hit; only BlocksRaycasts does that
        // here.
        Assert.Same(above, Found());
        group.BlocksRaycasts = false;
        Assert.Same(below, Found());
        // There are only two siblings, so this puts it last, and the last one lies on top.
        below.Transform.SiblingIndex = 5;
        group.BlocksRaycasts = true;
        Assert.Same(below, Found());
        above.SceneObject.AddComponent<Canvas>().SortingOrder = 1;
        Assert.Same(above, Found());
        // Now it covers x from 280 to 380 and misses the point at 270.
        above.Transform.LocalPosition += new Vector2(60, 0);
        Assert.Same(below, Found());
        layer.Object.SetActive(false);
        Assert.Null(Found());
    }

    [Fact]
    public void A_mask_hides_its_children_from_the_pointer_too()
    {
        Shape mask = null!, inner = null!;
        Stage.Show(() =>
            Ui.Shape(Well).As(out mask).Size(100, 100).Place(Align.Center).Holding(Ui.Shape(Well).As(out inner).Size(300, 300).Place(Align.Center)));
        // The mask covers x from 220 to 320 and the inner shape 120 to 420, so the second point is
        // on the inner shape alone.
        var (inside, outside) = (new Vector2(270, 585), new Vector2(370, 585));
        Assert.Equal((inner, inner), (UiFrame.Pick(inside), UiFrame.Pick(outside)));
        mask.Mask = MaskMode.Inside;
        Assert.Equal((inner, null), (UiFrame.Pick(inside), UiFrame.Pick(outside)));
        mask.Mask = MaskMode.Outside;
        Assert.Equal((mask, inner), (UiFrame.Pick(inside), UiFrame.Pick(outside)));
    }

    [Fact]
    public void Colours_fade_whatever_the_time_scale_is()
    {
        var shape = Stage.Show(() => Ui.Shape(Well).Size(10, 10).Place(Align.Center)).Component;
        Time.Scale = 0;
        shape.FadeAlpha(0, 1);
        host.Step(0.25f);
        Assert.Equal(0.75f, shape.Tint.A, 0.01f);
        shape.FadeColor(new(1, 0, 0), 0);
        // The exact comparison also shows that the earlier alpha fade no longer runs.
        host.Step(0.25f);
        Assert.Equal(new Color(1, 0, 0), shape.Tint);
    }

    [Fact]
    public void A_new_colour_moves_nothing()
    {
        var label = Stage.Show(() => Ui.Text("A", Body).Place(Align.Center)).Component;
        host.Step();
        label.Color = Sun;
        Assert.True(UiFrame.NeedsDraw);
        Assert.False(label.Transform.LayoutDirty);
    }

    [Fact]
    public void A_shape_takes_a_colour_for_its_face_and_fades_as_a_whole()
    {
        var shape = Stage.Show(() => Ui.Shape(new(Sun, Border: Ink, BorderWidth: 10)).Size(100, 100).Place(Align.Center)).Component;
        Assert.Equal(Sun, shape.Color);
        shape.Color = new(0, 0, 1, 0.5f);
        using var screen = SKBitmap.Decode(host.Run(Screen.CapturePng()));
        Assert.Equal(new SKColor(0, 0, 128), screen.GetPixel(270, 585));
        // This pixel is in the border, which lies over the face, both at half strength: blue is 45
        // / 2 + 128 / 2 = 86.5, rounded to 87.
        Assert.Equal(new SKColor(9, 21, 87), screen.GetPixel(225, 585));
    }

    private sealed class Watched : Graphic
    {
        public int Draws;
        protected override void Draw(SKCanvas canvas, Rect rect) => Draws++;
    }
}
