/*
 * Arranges the children in equal cells, with the number of columns and rows coming from a
 * constraint or from the room available. The measuring methods turn cell counts into sizes through
 * Extent. SetLayoutHorizontal then settles only the widths, and SetLayoutVertical computes the
 * cell of each child and writes both axes. RectChildren is collected by the base call in the
 * horizontal measuring step, so that step must run before the others.
 */
using System.Numerics;

namespace Trailvex.Engine;

/// <summary>Cells of one size, line by line.</summary>
public class GridLayoutGroup : LayoutGroup
{
    private GridCorner startCorner;
    private GridAxis startAxis;
    private Vector2 cellSize = new(100);
    private Vector2 spacing;
    private GridConstraint constraint;
    private int constraintCount = 2;

    public GridCorner StartCorner { get => startCorner; set => Change(ref startCorner, value); }
    public GridAxis StartAxis { get => startAxis; set => Change(ref startAxis, value); }
    /// <summary>With a fixed column count, a width of 0 divides the grid's width among the columns.</summary>
    public Vector2 CellSize { get => cellSize; set => Change(ref cellSize, value); }
    public Vector2 Spacing { get => spacing; set => Change(ref spacing, value); }
    public GridConstraint Constraint { get => constraint; set => Change(ref constraint, value); }
    /// <summary>
    /// At least 1, because Lines and Cell divide by it.
    /// </summary>
    public int ConstraintCount { get => constraintCount; set => Change(ref constraintCount, Math.Max(1, value)); }

    public override void CalculateLayoutInputHorizontal()
    {
        base.CalculateLayoutInputHorizontal();
        var count = RectChildren.Count;
        // A flexible grid can shrink to one column but prefers a roughly square shape: 7 children
        // give a square root of about 2.65, so 3 columns.
        var (least, wanted) = constraint switch
        {
            GridConstraint.FixedColumnCount => (constraintCount, constraintCount),
            GridConstraint.FixedRowCount => (Lines(count, constraintCount), Lines(count, constraintCount)),
            _ => (1, (int)Math.Ceiling(Math.Sqrt(count))),
        };
        SetLayoutInputForAxis(Extent(0, least), Extent(0, wanted), -1, 0);
    }

    public override void CalculateLayoutInputVertical()
    {
        // A flexible grid counts its columns from the current width, which may still change in
        // this pass. LayoutPass measures the height again if the width is reported as changed.
        var rows = constraint switch
        {
            GridConstraint.FixedColumnCount => Lines(RectChildren.Count, constraintCount),
            GridConstraint.FixedRowCount => constraintCount,
            _ => Lines(RectChildren.Count, CellsThatFit(0)),
        };
        SetLayoutInputForAxis(Extent(1, rows), Extent(1, rows), -1, 1);
    }

    public override void SetLayoutHorizontal()
    {
        // Only the width matters here, since content that wraps needs it before heights are
        // measured again. The position 0 is temporary: SetLayoutVertical overwrites it.
        foreach (var child in RectChildren)
            SetChildAlongAxis(child, 0, 0, Cell.X);
    }

    public override void SetLayoutVertical()
    {
        var count = RectChildren.Count;
        // Without children the upper bound of the clamps below could be 0, under their lower bound
        // of 1, and Math.Clamp would throw.
        if (count == 0)
            return;
        var (columns, rows) = CountCells();
        var across = startAxis == GridAxis.Horizontal;
        var perLine = across ? columns : rows;
        // Counts only the columns and rows that are occupied, so that alignment works on the
        // visible block. With room for 5 columns but 3 children in a row, usedColumns is 3.
        var usedColumns = Math.Clamp(columns, 1, across ? count : Lines(count, perLine));
        var usedRows = Math.Clamp(rows, 1, across ? Lines(count, perLine) : count);
        var cell = Cell;
        var start = new Vector2(
            GetStartOffset(0, usedColumns * (cell.X + spacing.X) - spacing.X),
            GetStartOffset(1, usedRows * (cell.Y + spacing.Y) - spacing.Y));
        for (var i = 0; i < count; i++)
        {
            // With 3 cells per line, child 3 lands in column 0 of row 1 on the horizontal axis. A
            // right-hand start corner then mirrors column 0 to column 2.
            var (column, row) = across ? (i % perLine, i / perLine) : (i / perLine, i % perLine);
            if (startCorner is GridCorner.UpperRight or GridCorner.LowerRight)
                column = usedColumns - 1 - column;
            if (startCorner is GridCorner.LowerLeft or GridCorner.LowerRight)
                row = usedRows - 1 - row;
            var place = start + (cell + spacing) * new Vector2(column, row);
            SetChildAlongAxis(RectChildren[i], 0, place.X, cell.X);
            SetChildAlongAxis(RectChildren[i], 1, place.Y, cell.Y);
        }
    }

    /// <summary>
    /// A width of 300 without padding, with 3 columns and a spacing of 15, leaves (300 - 30) / 3 =
    /// 90 per cell.
    /// </summary>
    private Vector2 Cell => cellSize.X > 0 || constraint != GridConstraint.FixedColumnCount ? cellSize
        : cellSize with { X = (Transform.Size.X - Padding.Horizontal - spacing.X * (constraintCount - 1)) / constraintCount };

    /// <summary>
    /// Division rounded up: 7 children at 3 per line need (7 + 2) / 3 = 3 lines.
    /// </summary>
    protected static int Lines(int count, int perLine) => (count + perLine - 1) / perLine;

    /// <summary>How many columns and rows there is room for, or as many as the constraint says.</summary>
    protected (int Columns, int Rows) CountCells() => constraint switch
    {
        GridConstraint.FixedColumnCount => (constraintCount, Lines(RectChildren.Count, constraintCount)),
        GridConstraint.FixedRowCount => (Lines(RectChildren.Count, constraintCount), constraintCount),
        _ => (CellsThatFit(0), CellsThatFit(1)),
    };

    /// <summary>
    /// There is one gap fewer than cells, and no cells leave just the padding. It reads cellSize
    /// rather than Cell, so a width of 0 asks only for gaps and padding and does not depend on the
    /// width being calculated.
    /// </summary>
    private float Extent(int axis, int cells)
    {
        var (cell, gap) = (Along(cellSize, axis), Along(spacing, axis));
        return PaddingAlong(axis) + Math.Max(0, cells * (cell + gap) - gap);
    }

    private int CellsThatFit(int axis)
    {
        var step = Along(cellSize + spacing, axis);
        if (step <= 0)
            return int.MaxValue;
        var room = Along(Transform.Size, axis) - PaddingAlong(axis);
        // One spacing is added to the room because the last cell has no gap after it: 320 with
        // cells of 100 and gaps of 10 gives 330 / 110 = 3. The small extra keeps rounding errors
        // from losing a cell that fits exactly.
        return Math.Max(1, (int)((room + Along(spacing, axis) + 0.001f) / step));
    }
}
