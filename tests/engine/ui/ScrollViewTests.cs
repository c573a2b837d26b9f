/*
 * Drives a ScrollView by finger, wheel, velocity and code, and reads where its content ends up.
 * The constructor builds a view 500 by 1000 in the middle of the screen with empty content, and
 * each test first calls AddRows to fill it. Rows are buttons that write their name to story, so a
 * test can tell a click from a drag. The content hangs from the top edge: Y is 0 at the start of
 * the list and grows to the content's height less 1000 at its end.
 */
using System.Numerics;

namespace Trailvex.Engine.Tests;

public sealed class ScrollViewTests : IDisposable
{
    private const int RowHeight = 100;
    private readonly TestHost host = new();
    private readonly ScrollView scroll;
    private readonly List<string> story = [];

    public ScrollViewTests()
    {
        new SceneObject("Input").AddComponent<EventSystem>();
        var view = new SceneObject("List");
        view.Transform.SizeDelta = new(500, 1000);
        view.AddComponent<Shape>().Mask = MaskMode.Inside;
        var content = new SceneObject("Content", view.Transform).Transform;
        (content.AnchorMin, content.AnchorMax, content.Pivot) = (new(0, 1), new(1, 1), new(0.5f, 1));
        scroll = view.AddComponent<ScrollView>();
        scroll.Content = content;
    }

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Row i lies i * 100 below the content's top and is as wide as the content. The content's
    /// height is set by hand at the end, since it decides how far the list can scroll.
    /// </summary>
    private void AddRows(int count)
    {
        for (var i = 0; i < count; i++)
        {
            var row = new SceneObject($"Row {i}", scroll.Content);
            // A local of its own for each row, so that the handler writes that row's name.
            var name = row.Name;
            (row.Transform.AnchorMin, row.Transform.AnchorMax, row.Transform.Pivot) = (new(0, 1), new(1, 1), new(0.5f, 1));
            (row.Transform.AnchoredPosition, row.Transform.SizeDelta) = (new(0, -i * RowHeight), new(0, RowHeight));
            row.AddComponent<Shape>();
            row.AddComponent<Button>().OnClick.Bind(() => story.Add(name));
        }
        scroll.Content.SizeDelta = new(0, count * RowHeight);
    }

    private float Y => scroll.Content.AnchoredPosition.Y;

    [Fact]
    public void A_list_of_a_thousand_rows_is_scrolled_by_hand()
    {
        AddRows(1000);
        host.Click("Row 3");
        var lastMove = Vector2.Zero;
        scroll.OnValueChanged.Bind(place => lastMove = place);
        host.Drag("Row 9", new(0, 600));
        Assert.Equal(["Row 3"], story); // a press that becomes a drag is not a click
        var released = Y;
        Assert.InRange(released, 550, 601);
        host.Step(1 / 60f, 30);
        // Nothing touches the list in this half second, so the further way comes from the speed it
        // had on release.
        Assert.InRange(Y, released + 200, released + 2000); // inertia keeps it scrolling
        host.StepUntil(() => scroll.Velocity == Vector2.Zero);
        // The reported place is 1 at the top and 0 at the end, over a way of 100000 - 1000 = 99000
        // units.
        Assert.Equal(1 - Y / (1000 * RowHeight - 1000), lastMove.Y, 0.0001f);
        // Picks a row near the middle of the view. At Y = 1234 that is row 12 + 5 = 17, which
        // starts 466 below the view's top.
        host.Click($"Row {(int)(Y / RowHeight) + 5}");
        Assert.Equal(2, story.Count);
    }

    [Fact]
    public void A_touch_stops_a_gliding_list_and_presses_nothing()
    {
        AddRows(100);
        scroll.Velocity = new(0, 2000);
        host.Step(1 / 60f);
        var middle = new Vector2(270, 585);
        // The first tap only catches the moving list. The same tap on the resting list further
        // down does click a row.
        host.Send(InputEvent.PointerDown(middle), InputEvent.PointerUp(middle));
        var caught = Y;
        host.Step();
        Assert.Equal(caught, Y);
        Assert.Empty(story);
        host.Send(InputEvent.PointerDown(middle), InputEvent.PointerUp(middle));
        Assert.Single(story);
    }

    [Fact]
    public void It_can_be_pulled_past_an_end_and_comes_back()
    {
        AddRows(20);
        var (lowest, ended) = (0f, 0);
        scroll.OnValueChanged.Bind(_ => lowest = MathF.Min(lowest, Y));
        scroll.OnDragEnded.Bind(() => ended++);
        host.Drag("Row 2", new(0, -300));
        // The list gives way less than the finger's 300 units once it is past its end.
        Assert.InRange(lowest, -299, -100);
        Assert.Equal(1, ended);
        host.Step(1 / 60f, 60);
        Assert.Equal(0, Y, 0.001f);
        Assert.Equal(Vector2.Zero, scroll.Velocity);
        host.Step(frames: 2);
        Assert.Equal(0, Y, 0.001f);
    }

    [Fact]
    public void The_wheel_moves_it_and_stops_at_the_end()
    {
        // Twelve rows leave 1200 - 1000 = 200 units to scroll, which one notch must not use up.
        AddRows(12);
        Turn(-1);
        Assert.InRange(Y, 50, 199);
        Turn(-9);
        Assert.Equal(200, Y, 0.001f);
        Turn(30);
        Assert.Equal(0, Y, 0.001f);
    }

    [Fact]
    public void A_short_list_stays_at_the_top()
    {
        AddRows(3);
        host.Drag("Row 1", new(0, 300));
        host.Step(1 / 60f, 60);
        Assert.Equal(0, Y, 0.001f);
    }

    [Fact]
    public void Code_moves_and_stops_it()
    {
        AddRows(50);
        var moves = 0;
        scroll.OnValueChanged.Bind(_ => moves++);
        scroll.Velocity = new(0, 1000);
        host.Step(0.1f);
        scroll.Velocity = Vector2.Zero;
        scroll.Content.AnchoredPosition = new(0, 1234);
        host.Step(frames: 4);
        // One event for the step with a velocity and one for the jump, though four frames follow
        // it.
        Assert.Equal((1234, 2), (Y, moves));
    }

    [Fact]
    public void A_slider_in_a_list_leaves_it_the_upward_drag()
    {
        AddRows(20);
        var slider = scroll.Content.GetChild(4).SceneObject.AddComponent<Slider>();
        host.Drag("Row 4", new(0, 200));
        Assert.Equal(0, slider.Value);
        Assert.InRange(Y, 150, 201);
        // Stops the glide left by the first drag, so that Row 4 keeps still for the second.
        scroll.Velocity = Vector2.Zero;
        host.Drag("Row 4", new(100, 0));
        // The drag starts in the middle of a row 500 wide, so it ends at (250 + 100) / 500 = 0.7.
        Assert.Equal(0.7f, slider.Value, 0.01f);
    }

    /// <summary>
    /// Gives the list a second of frames to come to rest before Y is read.
    /// </summary>
    private void Turn(float notches)
    {
        host.Send(InputEvent.Wheel(new(270, 585), new(0, notches)));
        host.Step(1 / 60f, 60);
    }
}
