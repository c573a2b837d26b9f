namespace Trailvex.Client.UI;

/// <summary>Lays out its children anticlockwise on an arc, starting below the centre.</summary>
public class RadialLayoutGroup : LayoutGroup
{
    private float radiusValue;
    private float shiftValue;
    private float fieldValue = 180;

    public float radius { get => radiusValue; set => SetProperty(ref radiusValue, value); }

    /// <summary>The arc's rotation in degrees.</summary>
    public float shift { get => shiftValue; set => SetProperty(ref shiftValue, value); }

    /// <summary>The arc's angle in degrees. At 360 the children are spaced so that the last doesn't overlap the first.</summary>
    public float field { get => fieldValue; set => SetProperty(ref fieldValue, value); }

    public int DivisorOffset => fieldValue == 360 ? 0 : -1;

    public override void CalculateLayoutInputVertical() { }

    public override void SetLayoutHorizontal()
    {
        for (var i = 0; i < RectChildren.Count; i++)
            RectChildren[i].AnchoredPosition = RectChildren[i].AnchoredPosition with { X = MathF.Cos(AngleOf(i)) * radius };
    }

    public override void SetLayoutVertical()
    {
        for (var i = 0; i < RectChildren.Count; i++)
            RectChildren[i].AnchoredPosition = RectChildren[i].AnchoredPosition with { Y = MathF.Sin(AngleOf(i)) * radius };
    }

    /// <summary>Marks the layout dirty, one frame later if a rebuild is in progress.</summary>
    public void SetDirty()
    {
        if (!IsActiveAndEnabled)
            return;
        if (IsRebuilding)
            StartRoutine(token => DelayedSetDirty(Transform, token));
        else
            MarkDirty(Transform);
    }

    private static async FrameTask DelayedSetDirty(RectTransform rect, CancellationToken token)
    {
        await FrameTask.NextFrame(token);
        MarkDirty(rect);
    }

    private void SetProperty(ref float current, float value)
    {
        if (current == value)
            return;
        current = value;
        SetDirty();
    }

    private float AngleOf(int child)
    {
        var step = RectChildren.Count < 2 ? 0 : field / (RectChildren.Count + DivisorOffset);
        return float.DegreesToRadians(shift - 90 + step * child);
    }
}
