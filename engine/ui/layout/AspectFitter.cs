/*
 * Derives one side of an object from the other, or both from its parent, by the ratio. The
 * horizontal pass handles the modes that set the width; the vertical pass fits every mode but
 * None, using the sizes known by then. Changed properties and enabling mark the layout dirty.
 */
using System.Numerics;

namespace Trailvex.Engine;

/// <summary>Keeps the proportions of an object.</summary>
public class AspectFitter : Component, ISelfController
{
    private AspectMode mode;
    /// <summary>
    /// The setter clamps it to 0.001 at least, because Fit divides by it.
    /// </summary>
    private float ratio = 1;

    public AspectMode Mode { get => mode; set => Change(ref mode, value); }

    /// <summary>Width divided by height.</summary>
    public float Ratio { get => ratio; set => Change(ref ratio, Math.Clamp(value, 0.001f, 1000)); }

    public void SetLayoutHorizontal()
    {
        if (mode is AspectMode.HeightControlsWidth or AspectMode.FitInParent or AspectMode.EnvelopeParent)
            Fit();
    }

    public void SetLayoutVertical()
    {
        if (mode != AspectMode.None)
            Fit();
    }

    protected override void OnEnable() => LayoutPass.MarkDirty(Transform);

    private void Fit()
    {
        var parent = Transform.Parent?.Size ?? UiFrame.ScreenSize;
        var size = Transform.Size;
        switch (mode)
        {
            case AspectMode.WidthControlsHeight:
                size.Y = size.X / ratio;
                break;
            case AspectMode.HeightControlsWidth:
                size.X = size.Y * ratio;
                break;
            default:
                var wide = parent.X / parent.Y > ratio;
                // With ratio 2 in a parent of 300 by 100, wide is true: FitInParent gives 200 by
                // 100, EnvelopeParent 300 by 150.
                size = wide == (mode == AspectMode.FitInParent) ? new Vector2(parent.Y * ratio, parent.Y) : new(parent.X, parent.X / ratio);
                var middle = new Vector2(0.5f);
                Transform.SetPlacement(middle, middle, size, (Transform.Pivot - middle) * size);
                return;
        }
        // Subtracts what the anchors already stretch: width 200 in a parent of 300 with anchors 0
        // and 1 needs -100.
        Transform.SizeDelta = size - parent * (Transform.AnchorMax - Transform.AnchorMin);
    }

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        LayoutPass.MarkDirty(Transform);
    }
}
