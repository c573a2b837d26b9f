/*
 * Sizes an object by the minimum or preferred size of its own layout input, with a separate mode
 * and pass for each axis. An unconstrained axis is left alone. Enabling it, or setting a mode to a
 * different value, marks the layout dirty so that the passes run again.
 */
namespace Trailvex.Engine;

/// <summary>Resizes an object to fit its content.</summary>
public class ContentFitter : Component, ISelfController
{
    private FitMode horizontal, vertical;

    public FitMode Horizontal { get => horizontal; set => Change(ref horizontal, value); }
    public FitMode Vertical { get => vertical; set => Change(ref vertical, value); }

    public void SetLayoutHorizontal() => Fit(horizontal, 0);
    public void SetLayoutVertical() => Fit(vertical, 1);

    protected override void OnEnable() => LayoutPass.MarkDirty(Transform);

    private void Fit(FitMode mode, int axis)
    {
        if (mode == FitMode.Unconstrained)
            return;
        var input = Transform.Parts.Input(axis);
        Transform.SetSize(axis, mode == FitMode.MinSize ? input.Min : input.Preferred);
    }

    private void Change(ref FitMode field, FitMode value)
    {
        if (field == value)
            return;
        field = value;
        LayoutPass.MarkDirty(Transform);
    }
}
