namespace Trailvex.Engine;

/// <summary>Makes an object as large as its content wants.</summary>
public class ContentFitter : Component, ISelfController
{
    private FitMode horizontal, vertical;

    public FitMode Horizontal { get => horizontal; set => Change(ref horizontal, value); }
    public FitMode Vertical { get => vertical; set => Change(ref vertical, value); }

    /// <summary>Leaves the size to the layout group above, where there is one, and stays within the parent's width.</summary>
    internal bool IsFallback { get; set; }

    public void SetLayoutHorizontal() => Fit(horizontal, 0);
    public void SetLayoutVertical() => Fit(vertical, 1);

    protected override void OnEnable() => LayoutPass.MarkDirty(Transform);

    private void Fit(FitMode mode, int axis)
    {
        if (mode == FitMode.Unconstrained) return;
        var parent = Transform.Parent;
        if (IsFallback && parent is { Parts.IsGroup: true } && !Transform.Parts.IsOutside) return;
        var input = Transform.Parts.Input(axis);
        var size = mode == FitMode.MinSize ? input.Min : input.Preferred;
        var (min, max, delta) = (Transform.AnchorMin, Transform.AnchorMax, Transform.SizeDelta);
        if (axis == 0)
        {
            if (IsFallback && parent?.Size.X is > 0 and var room) size = Math.Max(Math.Min(size, room), input.Min);
            delta.X = size - (parent?.Size ?? UiFrame.ScreenSize).X * (max.X - min.X);
        }
        else
        {
            delta.Y = size - (parent?.Size ?? UiFrame.ScreenSize).Y * (max.Y - min.Y);
        }
        Transform.SizeDelta = delta;
    }

    private void Change(ref FitMode field, FitMode value)
    {
        if (field == value) return;
        field = value;
        LayoutPass.MarkDirty(Transform);
    }
}
