using Trailvex.Client.Datastore;

namespace Trailvex.Client.UI;

/// <summary>A half-circle gauge of equal segments, with a needle that turns clockwise from the left and can wiggle in chosen segments.</summary>
public class SegmentedTopHalfCircleGauge : Component
{
    /// <summary>Just under 180 degrees, so that the needle's direction of rotation is never ambiguous.</summary>
    private const float Sweep = 179.99f;

    internal RectTransform GaugeNeedle = null!;

    /// <summary>Whether values rise or fall from left to right.</summary>
    internal GaugeDirectionType GaugeDirection;
    internal Segment[] Segments = [new(FromValue: 0, ToValue: 1)];
    internal float InitialValue;

    /// <summary>Whether the gauge shows the float at <see cref="DataStorePath"/>.</summary>
    internal bool UseDataStoreToSyncGaugeValue;
    internal string DataStorePath = "";

    internal bool UseDataStoreToOutputSegmentNameAndDescription;
    internal string SegmentNameDataStorePath = "";
    internal string SegmentDescriptionDataStorePath = "";

    private float currentValue;
    private float clampedValue;
    private float minValue;
    private float maxValue;
    private Segment currentSegment;
    private int currentNeedleWiggleDirection = 1;
    private float currentNeedleWiggleSpeed;
    private float currentNeedleBaseRotation;
    private float currentNeedleOffsetRotation;

    public float CurrentValue { get => currentValue; set => UpdateGaugeValue(value); }
    public float ClampedValue => clampedValue;
    public float MinAllowedValue => Segments.Min(segment => Math.Min(segment.FromValue, segment.ToValue));
    public float MaxAllowedValue => Segments.Max(segment => Math.Max(segment.FromValue, segment.ToValue));

    /// <summary>The needle's angle for the current value, in degrees; negative is clockwise.</summary>
    public float CurrentGaugeNeedleBaseAngle
    {
        get => currentNeedleBaseRotation;
        set
        {
            currentNeedleBaseRotation = value;
            UpdateNeedleAngle();
        }
    }

    /// <summary>The wiggle's current offset from the base angle, in degrees.</summary>
    public float CurrentGaugeNeedleOffsetAngle
    {
        get => currentNeedleOffsetRotation;
        set
        {
            currentNeedleOffsetRotation = value;
            UpdateNeedleAngle();
        }
    }

    public void RecalculateMinAndMaxValues() => (minValue, maxValue) = (MinAllowedValue, MaxAllowedValue);

    public void UpdateGaugeValue(float newValue)
    {
        (currentValue, clampedValue) = (newValue, Math.Clamp(newValue, minValue, maxValue));
        var (degrees, speed, segment) = CalculateGaugeNeedlePositionDegreesAndCurrentSegment();
        var wiggled = currentSegment.NeedleGoWiggleWiggleWiggle;
        CurrentGaugeNeedleBaseAngle = -degrees;
        currentSegment = segment;
        if (segment.NeedleGoWiggleWiggleWiggle)
        {
            if (!wiggled)
                currentNeedleWiggleDirection = 1;
            currentNeedleWiggleSpeed = speed;
        }
        else
        {
            currentNeedleWiggleSpeed = 0;
            CurrentGaugeNeedleOffsetAngle = 0;
        }

        if (!UseDataStoreToOutputSegmentNameAndDescription)
            return;
        DataStore.Set(SegmentNameDataStorePath, segment.Name ?? "null");
        DataStore.Set(SegmentDescriptionDataStorePath, segment.Description ?? "null");
    }

    /// <summary>A value on the boundary of two segments belongs to the first; a value in a gap between segments returns default.</summary>
    public (float degrees, float wiggleSpeed, Segment segment) CalculateGaugeNeedlePositionDegreesAndCurrentSegment()
    {
        var rises = GaugeDirection == GaugeDirectionType.LowToHigh;
        if (currentValue >= maxValue)
            return rises ? Last : First;
        if (currentValue <= minValue)
            return rises ? First : Last;
        var i = Array.FindIndex(Segments, segment => rises
            ? segment.FromValue <= clampedValue && clampedValue <= segment.ToValue
            : segment.ToValue <= clampedValue && clampedValue <= segment.FromValue);
        if (i < 0)
            return default;
        var found = Segments[i];
        var share = (clampedValue - found.FromValue) / (found.ToValue - found.FromValue);
        return (Sweep / Segments.Length * (i + share), float.Lerp(found.MinWiggle, found.MaxWiggle, share), found);
    }

    public void UpdateNeedleAngle() => GaugeNeedle.Rotation = currentNeedleBaseRotation + currentNeedleOffsetRotation;

    protected override void Start() => Begin();
    protected override void OnEnable() => Begin();

    protected override void OnDisable()
    {
        if (UseDataStoreToSyncGaugeValue)
            DataStore.RemoveListener<float>(DataStorePath, UpdateGaugeValue);
    }

    protected override void Update()
    {
        if (!currentSegment.NeedleGoWiggleWiggleWiggle)
            return;
        var offset = currentNeedleOffsetRotation + currentNeedleWiggleDirection * currentNeedleWiggleSpeed * Time.Delta;
        if (MathF.Abs(offset) > currentSegment.WiggleMagnitude)
        {
            currentNeedleWiggleDirection = offset > 0 ? -1 : 1;
            offset = MathF.CopySign(currentSegment.WiggleMagnitude, offset);
        }

        CurrentGaugeNeedleOffsetAngle = offset;
    }

    private (float, float, Segment) First => (0, Segments[0].MinWiggle, Segments[0]);
    private (float, float, Segment) Last => (Sweep, Segments[^1].MaxWiggle, Segments[^1]);

    private void Begin()
    {
        RecalculateMinAndMaxValues();
        currentNeedleWiggleDirection = 1;
        if (!UseDataStoreToSyncGaugeValue)
            return;
        if (DataStore.Get(DataStorePath) is not float)
            UpdateGaugeValue(InitialValue);
        else if (!DataStore.HasListener<float>(DataStorePath, UpdateGaugeValue))
            DataStore.AddListener<float>(DataStorePath, UpdateGaugeValue, init: true);
    }

    public enum GaugeDirectionType
    {
        LowToHigh = 0,
        HighToLow = 1,
    }

    /// <param name="NeedleGoWiggleWiggleWiggle">Whether the needle wiggles in this segment.</param>
    /// <param name="MinWiggle">The wiggle speed at the segment's start, in degrees per second.</param>
    /// <param name="MaxWiggle">The wiggle speed at the segment's end, in degrees per second.</param>
    /// <param name="WiggleMagnitude">The wiggle's amplitude in degrees.</param>
    public record struct Segment(
        string? Name = null,
        string? Description = null,
        float FromValue = 0,
        float ToValue = 0,
        bool NeedleGoWiggleWiggleWiggle = false,
        float MinWiggle = 0,
        float MaxWiggle = 0,
        float WiggleMagnitude = 0);
}
