namespace Trailvex.Engine;

public class HorizontalLayoutGroup : LayoutGroup
{
    public float Spacing { get; set; }
    /// <summary>Shares spare width among all children, not only the flexible ones.</summary>
    public bool ExpandWidth { get; set; }
    /// <summary>Stretches the children to the full height.</summary>
    public bool ExpandHeight { get; set; }
    public override void CalculateLayoutInputVertical() => throw new NotImplementedException();
    public override void SetLayoutHorizontal() => throw new NotImplementedException();
    public override void SetLayoutVertical() => throw new NotImplementedException();
}
