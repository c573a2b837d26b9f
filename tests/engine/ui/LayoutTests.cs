/*
 * Checks how rows, columns, grids and aspect fitters share out room, and when they do it. Most
 * tests build a small tree through Stage.Show, which has laid it out by the time it returns, then
 * change something and call host.Step to have it laid out again. Sizes are read from the
 * rectangles, and positions through CornerOf, which counts from the parent's lower left corner
 * with Y going up. Two private components serve the timing tests: Recorder logs the order of the
 * layout passes, and Follower causes a change in the middle of one.
 */
using System.Numerics;
using static Trailvex.Engine.Tests.SampleLook;

namespace Trailvex.Engine.Tests;

public sealed class LayoutTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    /// <summary>"F" is a flexible child; a bare number is a preferred width with a minimum of 0.</summary>
    [Theory]
    [InlineData(300, "100 F 50", "100 150 50")]
    [InlineData(300, "F F", "150 150")]
    [InlineData(300, "F200 F", "200 100")] // needs more than its half
    [InlineData(300, "F F2", "100 200")]
    [InlineData(300, "100 100", "100 100")]
    [InlineData(300, "400 200", "200 100")] // too little room for both
    [InlineData(300, "200 F200", "200 100")] // the flexible child shrinks first
    public void A_row_shares_its_width(float width, string wishes, string expected)
    {
        // In "F200 F" an equal split would give 150 each, but the first child needs 200 and leaves
        // 100. In "400 200" the wishes add up to 600 for a width of 300, so both are halved. In
        // "100 100" nothing is flexible, and the remaining 100 stays empty.
        var row = Stage.Show(() => Ui.Row([.. wishes.Split(' ').Select(Wish)]).Size(width, 40).Place(Align.Center));
        Assert.Equal(expected, string.Join(' ', Children(row).Select(child => MathF.Round(child.Rect.Width))));
    }

    [Fact]
    public void Rows_place_their_children_between_padding_and_gaps()
    {
        var row = Stage.Show(() =>
            Ui.Row(Box(50, 20), Box(30, 40), Box(10, 10).Inactive(), Box(5, 5).Place(Align.TopRight)).Padding(10, 5).Gap(8).Place(Align.BottomLeft));
        // The inactive box and the one with a place of its own take neither width nor a gap. That
        // leaves 50 + 8 + 30 plus twice the padding of 10, and the tallest box of 40 plus twice 5.
        Assert.Equal(new Vector2(50 + 8 + 30 + 20, 40 + 10), row.Transform.Rect.Size);
        // The first box is 20 high in an inner height of 40, so it is centred at 5 + 10 = 15. The
        // second starts at 10 + 50 + 8 = 68.
        Assert.Equal([new(10, 15), new(68, 5)], Children(row).Take(2).Select(CornerOf));
        // The placed box ignores the padding: the row is 108 by 50, so a box of 5 in its top right
        // corner starts at 103, 45. Its index is 3 because the inactive box still counts as a
        // child.
        Assert.Equal(new Vector2(103, 45), CornerOf(row.Transform.GetChild(3)));
    }

    [Fact]
    public void A_text_that_wraps_makes_its_column_higher_in_the_same_frame()
    {
        Label label = null!;
        var column = Stage.Show(() => Ui.Column(Ui.Text("One", Body).As(out label), Box(20, 20)).Size(200, 0).Place(Align.Top));
        var line = label.Transform.Rect.Height;
        Assert.Equal(line + 20, column.Transform.Rect.Height, 0.01f);

        label.Text = "One lamp after the other was lit again along the old road";
        // Setting the text only asks for a new layout; the old height stands until the next step.
        Assert.Equal(line, label.Transform.Rect.Height);
        host.Step();
        Assert.Equal(3 * line, label.Transform.Rect.Height, 0.01f);
        Assert.Equal(3 * line + 20, column.Transform.Rect.Height, 0.01f);

        label.Text = "One";
        // RebuildNow does the work at once, for code that needs the new size before the frame
        // ends.
        LayoutGroup.RebuildNow(column.Transform);
        Assert.Equal(line + 20, column.Transform.Rect.Height, 0.01f);
    }

    [Fact]
    public void What_appears_disappears_or_leaves_moves_its_neighbours()
    {
        var column = Stage.Show(() => Ui.Column(Box(20, 20), Box(20, 30), Box(20, 40)).Place(Align.TopLeft));
        var (first, last) = (column.Transform.GetChild(0), column.Transform.GetChild(2));
        // Distance from the column's top edge down to the top of the last box, which is 40 high;
        // with no gap it equals the height of what stands above it. At first that is 20 + 30 = 50.
        float Below() => -CornerOf(last).Y + column.Transform.Rect.Height - 40;

        Assert.Equal(50, Below());
        first.SceneObject.SetActive(false);
        host.Step();
        Assert.Equal(30, Below());
        first.SceneObject.SetActive(true);
        SceneObject.Destroy(column.Transform.GetChild(1).SceneObject);
        host.Step(frames: 2);
        Assert.Equal(20, Below());
        // Moved to the front, the box has nothing above it. The variable still refers to the same
        // box, whatever its index.
        last.SiblingIndex = 0;
        host.Step();
        Assert.Equal(0, Below());
    }

    [Theory]
    [InlineData(GridCorner.UpperLeft, GridAxis.Horizontal, "0,0 1,0 2,0 0,1")]
    [InlineData(GridCorner.LowerRight, GridAxis.Horizontal, "2,1 1,1 0,1 2,0")]
    [InlineData(GridCorner.UpperLeft, GridAxis.Vertical, "0,0 0,1 1,0 1,1")]
    public void A_grid_fills_line_by_line(GridCorner corner, GridAxis axis, string expected)
    {
        var grid = Stage.Show(() => Ui.Grid(3, new(30, 20), Box(0, 0), Box(0, 0), Box(0, 0), Box(0, 0)).Gap(10).Place(Align.TopLeft));
        var group = grid.Object.GetComponent<GridLayoutGroup>()!;
        (group.StartCorner, group.StartAxis) = (corner, axis);
        host.Step();
        // Three columns of 30 with two gaps of 10 make 110. Four cells need two rows, 2 * 20 + 10
        // = 50, and this size holds for both axes, even where the vertical order leaves the third
        // column empty.
        Assert.Equal(new Vector2(110, 50), grid.Transform.Rect.Size);
        // Columns start every 30 + 10 = 40 units and rows every 20 + 10 = 30. A cell in the upper
        // row has its lower corner at Y 30, which gives row 0; one in the lower row has Y 0, which
        // gives row 1.
        var cells = Children(grid).Select(cell => $"{(int)(CornerOf(cell).X / 40)},{(int)((30 - CornerOf(cell).Y) / 30)}");
        Assert.Equal(expected, string.Join(' ', cells));
    }

    /// <summary>The game's layout groups depend on this order, and on being measured again when wrapping changes their height.</summary>
    [Fact]
    public void Widths_are_settled_before_heights_and_children_are_asked_before_parents()
    {
        var calls = new List<string>();
        var outer = Stage.Show(() => Ui.Layer(Ui.Layer().With<Element, Recorder>(r => (r.Calls, r.Tag) = (calls, "in"))).Size(100, 50).Place(Align.Center)
            .With<Element, Recorder>(r => (r.Calls, r.Tag) = (calls, "out")));
        // Just the first six and last two calls are pinned, so heights may be asked for again in
        // between, once the widths are set.
        Assert.Equal("in:wantX out:wantX in:wantY out:wantY out:setX in:setX", string.Join(' ', calls.Take(6)));
        Assert.Equal("out:setY in:setY", string.Join(' ', calls.TakeLast(2)));

        calls.Clear();
        host.Step();
        Assert.Empty(calls);
        LayoutGroup.MarkDirty(outer.Transform);
        host.Step();
        // Marking the outer group does not make the inner one measure or place itself again.
        Assert.Equal("out:wantX out:wantY out:setX out:setY", string.Join(' ', calls));
    }

    [Fact]
    public void A_change_made_while_laying_out_is_laid_out_in_the_same_frame()
    {
        var follower = Box(10, 10);
        Stage.Show(() => Ui.Column(Ui.Layer().Size(70, 20).With<Element, Follower>(f => f.Target = follower.Transform)).Place(Align.Center));
        // No step comes before this check: the follower's new wish, made while the column was
        // being laid out, is already met.
        Assert.Equal(70, follower.Transform.Rect.Width);
    }

    [Theory]
    [InlineData(AspectMode.WidthControlsHeight, 100, 50)]
    [InlineData(AspectMode.HeightControlsWidth, 160, 80)]
    [InlineData(AspectMode.FitInParent, 300, 150)]
    [InlineData(AspectMode.EnvelopeParent, 400, 200)]
    public void Proportions_are_kept(AspectMode mode, float width, float height)
    {
        var box = Ui.Shape(Well).Place(Align.Center).With<Element<Shape>, AspectFitter>(fitter => (fitter.Mode, fitter.Ratio) = (mode, 2));
        Stage.Show(() => Ui.Layer().Size(300, 200).Place(Align.Center)).Holding(box);
        // With FitsContent off, the size of 100 by 80 set next is what the fitter starts from. At
        // a ratio of 2, width 100 gives height 50, and height 80 gives width 160. In the parent of
        // 300 by 200, fitting stops at the width, 300 by 150, and enveloping needs the full
        // height, 400 by 200.
        box.Transform.FitsContent = false;
        box.Transform.SizeDelta = new(100, 80);
        host.Step();
        Assert.Equal(new Vector2(width, height), box.Transform.Rect.Size);
    }

    private static Element Box(float width, float height) => Ui.Shape(Well).Size(width, height);

    /// <summary>
    /// Turns "100" into a width of 100 with no share, "F" into share 1 with no width, and "F200"
    /// into share 1 with width 200. "F2" is matched first and means share 2, so a flexible child
    /// with a width of 2 can't be written.
    /// </summary>
    private static Element Wish(string wish)
    {
        var share = wish switch { "F2" => 2, ['F', ..] => 1, _ => 0 };
        var size = wish is "F" or "F2" ? 0 : float.Parse(wish.TrimStart('F'));
        return Ui.Layer().With<Element, LayoutElement>(e => (e.PreferredWidth, e.MinWidth, e.FlexibleWidth) = (size, 0, share));
    }

    /// <summary>
    /// Includes inactive children and those with a place of their own, in sibling order. It is
    /// evaluated lazily, so it reads the tree when it is enumerated.
    /// </summary>
    private static IEnumerable<RectTransform> Children(Element parent) => Enumerable.Range(0, parent.Transform.ChildCount).Select(parent.Transform.GetChild);

    /// <summary>The lower left corner, relative to the parent's.</summary>
    private static Vector2 CornerOf(RectTransform rect) => rect.LocalPosition + rect.Rect.Min - rect.Parent!.Rect.Min;

    /// <summary>
    /// Overrides the four passes without calling the base, so it places nothing itself. Until a
    /// test hands over the shared list, calls go to a list of its own and are lost.
    /// </summary>
    private sealed class Recorder : LayoutGroup
    {
        public List<string> Calls = [];
        public string Tag = "";
        public override void CalculateLayoutInputHorizontal() => Calls.Add($"{Tag}:wantX");
        public override void CalculateLayoutInputVertical() => Calls.Add($"{Tag}:wantY");
        public override void SetLayoutHorizontal() => Calls.Add($"{Tag}:setX");
        public override void SetLayoutVertical() => Calls.Add($"{Tag}:setY");
    }

    /// <summary>Copies its width to another object when it is resized, as game code does.</summary>
    private sealed class Follower : Component
    {
        /// <summary>
        /// Must be set before the first resize and must carry a LayoutElement, since the handler
        /// checks for neither.
        /// </summary>
        public RectTransform Target = null!;
        protected override void OnRectSizeChanged() => Target.GetComponent<LayoutElement>()!.PreferredWidth = Transform.Rect.Width;
    }
}
