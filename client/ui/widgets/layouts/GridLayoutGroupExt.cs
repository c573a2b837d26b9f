/*
 * Places the children of a grid on both axes in the vertical pass. SetLayoutVertical works out one
 * Line for the full rows or columns and another for the last one, then picks between them for each
 * child and mirrors the cell when the start corner is on the right or at the bottom. Start turns a
 * number of cells into the aligned offset of their block.
 */
namespace Trailvex.Client.UI;

/// <summary>A grid that aligns its last, incomplete row or column separately.</summary>
public class GridLayoutGroupExt : GridLayoutGroup
{
    public override void SetLayoutVertical()
    {
        var count = RectChildren.Count;
        // Without children, the clamps below would get a maximum of 0 under their minimum of 1 and
        // throw.
        if (count == 0)
            return;
        var (columns, rows) = CountCells();
        var across = StartAxis == GridAxis.Horizontal;
        var perLine = across ? columns : rows;
        var lines = Lines(count, perLine);
        var used = across
            ? (Columns: Math.Clamp(columns, 1, count), Rows: Math.Clamp(rows, 1, lines))
            : (Columns: Math.Clamp(columns, 1, lines), Rows: Math.Clamp(rows, 1, count));
        // Ten children at four per line leave 2 in the last line; eight leave a full 4, not 0.
        var inLast = count % perLine == 0 ? perLine : count % perLine;
        var regular = new Line(Start(0, used.Columns), Start(1, used.Rows), used.Columns, used.Rows);
        // The cell count decides where mirroring puts the last line. With two children left in a
        // row of four and a right start corner, centred alignment mirrors within 2 cells (columns
        // 1, 0), while left alignment keeps all 4 (columns 3, 2), so the children stay under the
        // right end of the full rows.
        var last = across
            ? regular with { X = Start(0, inLast), Columns = ChildAlignment is not (Align.TopLeft or Align.Left or Align.BottomLeft) ? inLast : used.Columns }
            : regular with { Y = Start(1, inLast), Rows = ChildAlignment is not (Align.TopLeft or Align.Top or Align.TopRight) ? inLast : used.Rows };
        for (var i = 0; i < count; i++)
        {
            var line = i >= count - inLast ? last : regular;
            var (column, row) = across ? (i % perLine, i / perLine) : (i / perLine, i % perLine);
            if (StartCorner is GridCorner.UpperRight or GridCorner.LowerRight)
                column = line.Columns - 1 - column;
            if (StartCorner is GridCorner.LowerLeft or GridCorner.LowerRight)
                row = line.Rows - 1 - row;
            SetChildAlongAxis(RectChildren[i], 0, line.X + (CellSize.X + Spacing.X) * column, CellSize.X);
            SetChildAlongAxis(RectChildren[i], 1, line.Y + (CellSize.Y + Spacing.Y) * row, CellSize.Y);
        }
    }

    /// <summary>
    /// The last cell has no spacing after it: three cells of 100 with spacing 10 take 3 * 110 - 10
    /// = 320.
    /// </summary>
    private float Start(int axis, int cells) =>
        GetStartOffset(axis, axis == 0 ? cells * (CellSize.X + Spacing.X) - Spacing.X : cells * (CellSize.Y + Spacing.Y) - Spacing.Y);

    /// <summary>The origin of a row or column, and the cell counts used to mirror it for a right or lower start corner.</summary>
    private readonly record struct Line(float X, float Y, int Columns, int Rows);
}
