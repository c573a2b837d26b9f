/*
 * Checks where layout groups and rectangle helpers put things, in numbers worked out by hand from
 * sizes, spacing and padding. Most group cases run through Check, which builds a group with small
 * children, steps the host so that the layout runs, compares places and size, and destroys the
 * group again. The other tests cover grid cell sizes, a rectangle that fills the screen, and
 * insets from a parent's edge.
 */
using System.Numerics;
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

public sealed class LayoutGroupTests : IDisposable
{
    private readonly WidgetStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Children_stand_where_each_group_says()
    {
        // Three children spread over half a circle from the bottom, 90 degrees apart, with one at
        // each end.
        Check<RadialLayoutGroup>(3, "0,-100 100,0 0,100", arc => arc.radius = 100, anchored: true);
        // On a full circle the step is 360 / 4 = 90, not 360 / 3, or the last child would land on
        // the first.
        Check<RadialLayoutGroup>(4, "0,-100 100,0 0,100 -100,0", arc => (arc.radius, arc.field) = (100, 360), anchored: true);
        Check<RadialLayoutGroup>(1, "100,0", arc => (arc.radius, arc.shift) = (100, 90), anchored: true);
        // A page is as large as the viewport: 300 plus spacing 10 gives steps of 310, and the
        // group grows to 3 * 300 + 2 * 10 = 920. The vertical case does the same with the height
        // 200.
        Check<HorizontalPagedLayoutGroup>(3, "0,0 310,0 620,0", pages => (pages.viewport, pages.spacing) = (View(), 10), new(920, 200));
        Check<VerticalPagedLayoutGroup>(3, "0,0 0,210 0,420", pages => (pages.viewport, pages.spacing) = (View(), 10), new(300, 620));
        Check<FlexibleGridLayout>(5, "0,0 100,0 200,0 0,100 100,100", _ => { });
        // Cells are (300 - 20 padding - 10 spacing) / 2 = 135 wide, so the second column starts at
        // 10 + 135 + 10 = 155.
        Check<FlexibleGridLayout>(4, "10,10 155,10 10,155 155,155", grid => (grid.layoutType, grid.columns, grid.spacing, grid.Padding) =
            (FlexibleGridLayout.LayoutType.FixedColumns, 2, new(10, 10), new(10, 10, 10, 10)));

        static void Cells(GridLayoutGroupExt grid, GridCorner corner, Align align)
        {
            (grid.Constraint, grid.ConstraintCount, grid.CellSize) = (GridConstraint.FixedColumnCount, 3, new(50, 50));
            (grid.StartCorner, grid.ChildAlignment) = (corner, align);
        }

        // A short last row is centred by itself: one cell of 50 in 300 starts at 125, while the
        // full row of 150 starts at 75.
        Check<GridLayoutGroupExt>(4, "75,0 125,0 175,0 125,50", grid => Cells(grid, GridCorner.UpperLeft, Align.Top));
        Check<GridLayoutGroupExt>(5, "175,0 125,0 75,0 150,50 100,50", grid => Cells(grid, GridCorner.UpperRight, Align.Top));
        // Aligned to the left, the short row is not moved by itself: it fills the 150 wide block
        // from the right, leaving the gap at 0.
        Check<GridLayoutGroupExt>(5, "100,0 50,0 0,0 100,50 50,50", grid => Cells(grid, GridCorner.UpperRight, Align.TopLeft));
    }

    [Fact]
    public void A_grid_gets_its_rows_and_columns_whatever_its_size()
    {
        var grid = stage.Add<GridLayoutGroup>(it => it.SceneObject.AddComponent<GridRowsAndColumns>().columns = 2, width: 300, height: 600);
        stage.Host.Step();
        Assert.Equal(new(150, 150), grid.CellSize);
        grid.Transform.SizeDelta = new(300, 100);
        // The new cell size is there at once, without a step of the host.
        Assert.Equal(new(150, 100), grid.CellSize);
    }

    [Fact]
    public void A_full_screen_rectangle_covers_the_screen_from_anywhere()
    {
        var outer = WidgetStage.New("Outer", stage.Canvas, 300, 500);
        var inner = WidgetStage.New("Inner", outer, 100, 100);
        inner.Transform.AnchoredPosition = new(70, -90);
        var cover = stage.Add<FullScreenRectTransform>(it => it.Padding = new(10, 20, 30, 40), parent: inner);
        stage.Host.Step();
        // A screen of 540 by 1170 less the padding: 540 - 10 - 20 = 510 and 1170 - 30 - 40 = 1100,
        // starting 10 from the left and 40 from below.
        Assert.Equal(new Rect(10, 40, 510, 1100), cover.Transform.GetWorldSpaceRect());
    }

    [Theory]
    [InlineData(RectTransformExt.Edge.Left, 20)]
    [InlineData(RectTransformExt.Edge.Right, 40)]
    [InlineData(RectTransformExt.Edge.Top, 20)]
    [InlineData(RectTransformExt.Edge.Bottom, 60)]
    public void A_child_moves_to_an_inset_and_keeps_its_anchors(RectTransformExt.Edge edge, float inset)
    {
        var parent = WidgetStage.New("Parent", stage.Canvas, 400, 300).Transform;
        var child = WidgetStage.New("Child", parent.SceneObject, 100, 100).Transform;
        (child.AnchorMin, child.AnchorMax, child.Pivot) = (new(0.2f, 0.1f), new(0.7f, 1), new(0.3f, 0.8f));
        // The anchors span 200 by 270 of the parent and the pivot is off centre, so position and
        // size delta must both be worked out to reach the wanted inset and 150.
        child.SetInsetAndSizeFromParentEdgeWithCurrentAnchors(parent, edge, inset, 150);
        Assert.Equal(inset, child.GetInsetFromParentEdge(parent, edge), 0.001f);
        Assert.Equal(150, edge is RectTransformExt.Edge.Left or RectTransformExt.Edge.Right ? child.Rect.Width : child.Rect.Height, 0.001f);
        Assert.Equal(new(0.7f, 1), child.AnchorMax);
    }

    private RectTransform View() => WidgetStage.New("View", stage.Canvas, 300, 200).Transform;

    /// <param name="places">From the upper left corner, y down; or from the middle, y up.</param>
    private void Check<T>(int children, string places, Action<T> set, Vector2? size = null, bool anchored = false) where T : LayoutGroup, new()
    {
        var group = stage.Add(set, width: 300, height: 300);
        for (var i = 0; i < children; i++)
            WidgetStage.New($"{i}", group.SceneObject, 20, 20);
        stage.Host.Step();
        var found = Enumerable.Range(0, children).Select(i => group.Transform.GetChild(i)).Select(child => anchored
            ? child.AnchoredPosition
            : new(child.GetInsetFromParentLeftEdge(group.Transform), child.GetInsetFromParentTopEdge(group.Transform)));
        // Adding 0f turns a negative zero from rounding into plain zero, which would otherwise
        // print as "-0".
        Assert.Equal(places, string.Join(' ', found.Select(at => $"{MathF.Round(at.X) + 0f},{MathF.Round(at.Y) + 0f}")));
        Assert.Equal(size ?? new(300, 300), group.Transform.Rect.Size);
        SceneObject.Destroy(group.SceneObject);
        stage.Host.Step();
    }
}
