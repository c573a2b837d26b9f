namespace Trailvex.Client.UI;

/// <summary>Sets the cell size of the grid on its object so that the given rows and columns fit its rectangle.</summary>
public class GridRowsAndColumns : Component
{
    internal int rows = 1;
    internal int columns = 1;

    /// <summary>The maximum ratio of a cell's height to its width.</summary>
    internal float maxAspectRatio = 1;

    public void RefreshLayout()
    {
        var grid = GetComponent<GridLayoutGroup>()!;
        var width = (Transform.Rect.Width - grid.Padding.Horizontal) / columns;
        var height = (Transform.Rect.Height - grid.Padding.Vertical) / rows;
        grid.CellSize = new(width, height / width > maxAspectRatio ? width * maxAspectRatio : height);
    }

    protected override void Start() => RefreshLayout();
    protected override void OnRectSizeChanged() => RefreshLayout();
}
