namespace Trailvex.Engine;

/// <summary>A gap in a row or column. With a size of 0 it takes all the remaining space.</summary>
internal sealed class Spacer : Component, ILayoutElement
{
    public float Size { get; set; }

    public float MinWidth => PreferredWidth;
    public float PreferredWidth => IsIn<HorizontalLayoutGroup>() ? Size : 0;
    public float FlexibleWidth => Size <= 0 && IsIn<HorizontalLayoutGroup>() ? 1 : 0;
    public float MinHeight => PreferredHeight;
    public float PreferredHeight => IsIn<VerticalLayoutGroup>() ? Size : 0;
    public float FlexibleHeight => Size <= 0 && IsIn<VerticalLayoutGroup>() ? 1 : 0;

    public void CalculateLayoutInputHorizontal() { }
    public void CalculateLayoutInputVertical() { }

    private bool IsIn<T>() where T : class => Transform.Parent?.GetComponent<T>() != null;
}
