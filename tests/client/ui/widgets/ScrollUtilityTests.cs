/*
 * Tests the scroll and visibility helpers against a list built anew for each test. The constructor
 * lays ten rows into a ScrollView on a WidgetStage, and Dispose tears that stage down. The early
 * tests move the content by hand, call ScrollRectUtility and read back the content's position. The
 * last one attaches a DynamicVisibilityRect to a row and checks which callbacks fire as the
 * content moves. Distances are small enough to follow by hand: row n covers n*100 to n*100+100
 * from the top of the content.
 */
using System.Numerics;
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

public sealed class ScrollUtilityTests : IDisposable
{
    private readonly WidgetStage stage = new();
    private readonly ScrollView list;
    private readonly RectTransform[] rows;

    /// <summary>Ten rows of 100 in a view of 300.</summary>
    public ScrollUtilityTests()
    {
        list = stage.Add<ScrollView>(width: 200, height: 300);
        // Content of 1000 in a view of 300 leaves a scroll range of 0 to 700. Anchors and pivot in
        // the upper left corner make AnchoredPosition.Y the distance scrolled down, and the
        // expected numbers below rely on that.
        list.Content = WidgetStage.New("Content", list.SceneObject, 180, 1000).Transform;
        (list.Content.AnchorMin, list.Content.AnchorMax, list.Content.Pivot, list.Content.AnchoredPosition) = (new(0, 1), new(0, 1), new(0, 1), default);
        list.Content.SceneObject.AddComponent<VerticalLayoutGroup>().ExpandWidth = true;
        rows = [.. Enumerable.Range(0, 10).Select(i => WidgetStage.New($"{i}", list.Content.SceneObject, 200, 100).Transform)];
        foreach (var row in rows)
            row.SceneObject.AddComponent<LayoutElement>().PreferredHeight = 100;
    }

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// Row 4 ends at 500, so a view of 300 has to start at 200 to show it, and row 9 needs 1000 -
    /// 300 = 700. From 400 the view covers 400 to 700: row 5 is already inside and nothing moves,
    /// while row 1 lies above and its top edge, 100, becomes the position.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(0, 4, 200)]
    [InlineData(0, 9, 700)]
    [InlineData(400, 5, 400)]
    [InlineData(400, 1, 100)]
    public void A_row_comes_into_view_by_the_shortest_way(float from, int row, float to)
    {
        list.Content.AnchoredPosition = new(0, from);
        // A leftover velocity would carry the list away from the row, so it must be zero
        // afterwards, even where the position stays as it was.
        list.Velocity = new(0, 50);
        ScrollRectUtility.MakeVisible(rows[row]);
        Assert.Equal((new(0, to), Vector2.Zero), (list.Content.AnchoredPosition, list.Velocity));
    }

    /// <summary>
    /// The middle of row 4 is at 450, and half the view is 150, which gives 300. Row 0 would give
    /// -100 and row 9 would give 800; both are held to the range of 0 to 700. A null row sends the
    /// list to its start.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(4, 300)]
    [InlineData(9, 700)]
    [InlineData(null, 0)]
    public void A_row_comes_to_the_middle_as_far_as_the_ends_allow(int? row, float to)
    {
        // 150 is none of the expected results, so a call that moves nothing fails in each case.
        list.Content.AnchoredPosition = new(0, 150);
        ScrollRectUtility.CenterInScrollView(row is { } number ? rows[number] : null, list);
        Assert.Equal(new(0, to), list.Content.AnchoredPosition);
    }

    [Fact]
    public void Without_a_list_around_it_nothing_moves()
    {
        ScrollRectUtility.MakeVisible(stage.Canvas.Transform);
        Assert.Equal(Vector2.Zero, ScrollRectUtility.GetPositionInScrollView(stage.Canvas.Transform, null));
        // Two calls, two errors: a missing list is logged and does not throw.
        Assert.Equal(2, stage.Errors.Count(text => text.EndsWith("Parent ScrollRect Not Found.")));
    }

    [Fact]
    public void A_short_content_keeps_to_the_upper_left_corner()
    {
        // Y grows upwards here. The content's left edge goes from 100 to 0, which is -100, and its
        // top edge from 150 to 300, which is +150. An axis that is switched off contributes
        // nothing.
        var (view, content) = (new Rect(0, 0, 300, 300), new Rect(100, 50, 100, 100));
        Assert.Equal(new(-100, 150), ScrollRectUtility.CalculateOffset(view, content, horizontal: true, vertical: true, default));
        Assert.Equal(default, ScrollRectUtility.CalculateOffset(view, content, horizontal: false, vertical: false, default));
    }

    [Fact]
    public void Rectangles_are_tested_for_overlap_containment_and_visibility()
    {
        // Both are centred on the canvas, A from -50 to 50 and B from -20 to 20. Moved to 70, B
        // starts at 50, exactly where A ends.
        var a = WidgetStage.New("A", stage.Canvas, 100, 100).Transform;
        var b = WidgetStage.New("B", stage.Canvas, 40, 40).Transform;
        Assert.True(a.Contains(b) && a.Overlaps(b) && !b.Contains(a));
        b.AnchoredPosition = new(70, 0);
        Assert.False(a.Overlaps(b)); // they share an edge
        a.AnchoredPosition = new(220, 0); // touches the screen's right edge, which is exclusive
        Assert.Equal((2, true, false), (a.CountCornersVisibleFrom(), a.IsVisibleFrom(), a.IsFullyVisibleFrom()));
    }

    [Fact]
    public void A_row_tells_when_it_comes_and_goes()
    {
        var log = new List<string>();
        var row = rows[3].SceneObject.AddComponent<DynamicVisibilityRect>();
        (row.onFirstBecameVisible, row.onBecameVisible, row.onBecameHidden) = (() => log.Add("first"), () => log.Add("visible"), () => log.Add("hidden"));
        (row.onBecameFullyVisible, row.onBecamePartlyHidden) = (() => log.Add("whole"), () => log.Add("part"));
        stage.Host.Step();
        // Row 3 starts at 300, where the view ends, and touching does not count as visible.
        // Starting the checks on a hidden row reports nothing.
        row.BeginVisibilityChecks(list.Viewport, list.OnValueChanged);
        Assert.Empty(log);

        Scroll(50, "first visible");
        Scroll(200, "whole");
        Scroll(350, "part");
        Scroll(500, "hidden");
        // A jump from hidden to wholly visible reports both events in one step, but not "first"
        // again.
        Scroll(200, "visible whole");

        // Switching the object off reports "hidden" at once, without a step in between.
        row.SceneObject.SetActive(false);
        Expect("hidden");
        row.SceneObject.SetActive(true);
        // From here on neither switching the row on again nor scrolling it away may leave an
        // entry.
        row.EndVisibilityChecks();
        Scroll(600, "");

        row.BeginVisibilityChecks(list.Viewport, 2);
        row.BeginVisibilityChecks(list.Viewport, 0.5f);
        log.Clear();
        list.Content.AnchoredPosition = new(0, 200);
        stage.Host.Step(0.1f, 3);
        // The log was cleared after both calls, so this entry comes from the move to 200. It is
        // "visible" and not "first", because a new start of the checks does not forget that the
        // row was seen before.
        Assert.Equal("visible", log[0]);
        row.PauseVisibilityChecks();
        log.Clear();
        // At 600 the row is out of view, so without the pause this would log "hidden".
        list.Content.AnchoredPosition = new(0, 600);
        stage.Host.Step(1, 3);
        Assert.Empty(log);

        void Scroll(float to, string expected)
        {
            list.Content.AnchoredPosition = new(0, to);
            stage.Host.Step();
            Expect(expected);
        }

        // Order matters in the joined text, and clearing the log makes each expectation cover only
        // what happened since the previous one.
        void Expect(string expected)
        {
            Assert.Equal(expected, string.Join(' ', log));
            log.Clear();
        }
    }
}
