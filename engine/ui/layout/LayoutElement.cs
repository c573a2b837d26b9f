namespace Trailvex.Engine;

/// <summary>Sizes that an object asks of the layout group above it. Below 0: what its content says.</summary>
public class LayoutElement : Component, ILayoutElement, ILayoutIgnorer
{
    public bool Ignore { get; set; }
    public float MinWidth { get; set; } = -1;
    public float MinHeight { get; set; } = -1;
    public float PreferredWidth { get; set; } = -1;
    public float PreferredHeight { get; set; } = -1;
    public float FlexibleWidth { get; set; } = -1;
    public float FlexibleHeight { get; set; } = -1;
    public void CalculateLayoutInputHorizontal() { }
    public void CalculateLayoutInputVertical() { }
}
