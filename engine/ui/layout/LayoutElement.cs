/*
 * Stores size requests and an ignore flag that the parent's layout reads. Each setter goes through
 * Change, which schedules a layout only when the value differs, and enabling or disabling the
 * component schedules one too.
 */
namespace Trailvex.Engine;

/// <summary>The sizes that an object asks of its parent's layout group. A negative value leaves the size to the content.</summary>
public class LayoutElement : Component, ILayoutElement, ILayoutIgnorer
{
    private bool ignore;
    private float minWidth = -1, minHeight = -1, preferredWidth = -1, preferredHeight = -1, flexibleWidth = -1, flexibleHeight = -1;

    /// <summary>
    /// A disabled component does not ask to be ignored, so disabling it can bring the object back
    /// into its parent's layout.
    /// </summary>
    public bool Ignore { get => ignore && Enabled; set => Change(ref ignore, value); }
    public float MinWidth { get => minWidth; set => Change(ref minWidth, value); }
    public float MinHeight { get => minHeight; set => Change(ref minHeight, value); }
    public float PreferredWidth { get => preferredWidth; set => Change(ref preferredWidth, value); }
    public float PreferredHeight { get => preferredHeight; set => Change(ref preferredHeight, value); }
    public float FlexibleWidth { get => flexibleWidth; set => Change(ref flexibleWidth, value); }
    public float FlexibleHeight { get => flexibleHeight; set => Change(ref flexibleHeight, value); }

    /// <summary>
    /// Nothing to calculate: the properties return stored values.
    /// </summary>
    public void CalculateLayoutInputHorizontal() { }
    public void CalculateLayoutInputVertical() { }

    protected override void OnEnable() => LayoutPass.MarkDirty(Transform);
    protected override void OnDisable() => LayoutPass.MarkDirty(Transform);

    /// <summary>
    /// Assigning an equal value returns early, so code may set the same size repeatedly without
    /// causing layouts.
    /// </summary>
    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        LayoutPass.MarkDirty(Transform);
    }
}
