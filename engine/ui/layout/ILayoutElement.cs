namespace Trailvex.Engine;

/// <summary>Reports the size that its object wants from a layout. A negative value is unset.</summary>
public interface ILayoutElement
{
    float MinWidth { get; }
    float PreferredWidth { get; }
    /// <summary>The share of spare space; 0 keeps the preferred size even when siblings are stretched.</summary>
    float FlexibleWidth { get; }
    float MinHeight { get; }
    float PreferredHeight { get; }
    float FlexibleHeight { get; }
    void CalculateLayoutInputHorizontal();
    void CalculateLayoutInputVertical();
}
