using System.Numerics;

namespace Trailvex.Client.UI;

/// <summary>A grid that derives its rows, columns and cell size from its child count and its own size.</summary>
public class FlexibleGridLayout : LayoutGroup
{
    internal Vector2 spacing;
    internal LayoutType layoutType;
    internal int rows;
    internal int columns;
    internal Vector2 cellSize;

    /// <summary>Whether the width is divided evenly among the columns.</summary>
    internal bool autoCellWidth = true;

    /// <summary>Whether the height is divided evenly among the rows.</summary>
    internal bool autoCellHeight = true;

    public override void CalculateLayoutInputVertical()
    {
        CountCells();
        SizeCells();
        var height = (cellSize.Y + spacing.Y) * rows + Padding.Vertical - spacing.Y;
        SetLayoutInputForAxis(height, height, -1, 1);
    }

    public override void SetLayoutHorizontal()
    {
        SizeCells();
        for (var i = 0; i < RectChildren.Count; i++)
            SetChildAlongAxis(RectChildren[i], 0, (cellSize.X + spacing.X) * (i % columns) + Padding.Left, cellSize.X);
    }

    public override void SetLayoutVertical()
    {
        SizeCells();
        for (var i = 0; i < RectChildren.Count; i++)
            SetChildAlongAxis(RectChildren[i], 1, (cellSize.Y + spacing.Y) * (i / columns) + Padding.Top, cellSize.Y);
    }

    /// <summary>Inactive children count too, so that the grid stays as it is when some are hidden.</summary>
    private void CountCells()
    {
        var count = Transform.ChildCount;
        if (layoutType is LayoutType.Uniform or LayoutType.FitWidth or LayoutType.FitHeight)
        {
            autoCellWidth = autoCellHeight = true;
            rows = columns = (int)Math.Ceiling(Math.Sqrt(count));
        }

        if (layoutType is LayoutType.FitWidth or LayoutType.FixedColumns)
            rows = Lines(count, columns = Math.Max(1, columns));
        if (layoutType is LayoutType.FitHeight or LayoutType.FixedRows)
            columns = Math.Max(1, Lines(count, rows = Math.Max(1, rows)));
    }

    private void SizeCells()
    {
        var size = Transform.Rect.Size;
        if (autoCellWidth && columns != 0)
            cellSize.X = (size.X - spacing.X * (columns - 1) - Padding.Horizontal) / columns;
        if (autoCellHeight && rows != 0)
            cellSize.Y = (size.Y - spacing.Y * (rows - 1) - Padding.Vertical) / rows;
    }

    private static int Lines(int count, int perLine) => (count + perLine - 1) / perLine;

    public enum LayoutType
    {
        Uniform = 0,
        FitWidth = 1,
        FitHeight = 2,
        FixedRows = 3,
        FixedColumns = 4,
    }
}
