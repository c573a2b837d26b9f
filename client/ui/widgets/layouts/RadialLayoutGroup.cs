namespace Trailvex.Client.UI;

/// <summary>Children on an arc, anticlockwise, the first one below the middle.</summary>
public class RadialLayoutGroup : LayoutGroup
{
    private float radiusValue;
    private float shiftValue;
    private float fieldValue = 180;

    public float radius { get => radiusValue; set => SetProperty(ref radiusValue, value); }

    /// <summary>Degrees by which the arc is turned.</summary>
    public float shift { get => shiftValue; set => SetProperty(ref shiftValue, value); }

    /// <summary>Degrees that the arc covers. On a full circle the last child stands beside the first.</summary>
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

    /// <summary>Asks for a new layout; a frame later when one is being made right now.</summary>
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
