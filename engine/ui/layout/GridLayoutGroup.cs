using System.Numerics;

namespace Trailvex.Engine;

public class GridLayoutGroup : LayoutGroup
{
    public GridCorner StartCorner { get; set; }
    public GridAxis StartAxis { get; set; }
    public Vector2 CellSize { get; set; } = new(100);
    public Vector2 Spacing { get; set; }
    public GridConstraint Constraint { get; set; }
    public int ConstraintCount { get; set; } = 2;
    public override void CalculateLayoutInputVertical() => throw new NotImplementedException();
    public override void SetLayoutHorizontal() => throw new NotImplementedException();
    public override void SetLayoutVertical() => throw new NotImplementedException();
}
