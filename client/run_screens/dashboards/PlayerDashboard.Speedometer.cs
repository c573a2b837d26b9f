using Trailvex.Client.Run;

namespace Trailvex.Client.RunScreens;

// The speedometer needle, and the audio variables that it drives.
public partial class PlayerDashboard
{
    // The player's slow, baseline and fast paces, in minutes per kilometre.
    public FloatReference SlowReference = null!;
    public FloatReference BaselineReference = null!;
    public FloatReference FastReference = null!;

    /// <summary>The needle's position as an audio parameter, from 0 to 100.</summary>
    public FloatVariable AudioSpeedometerSpeed = null!;

    /// <summary>The last band boundary that the needle crossed, as an audio parameter from 1 to 4.</summary>
    public IntVariable AudioSpeedometerPacePhase = null!;

    /// <summary>The band that the needle was in at its last move.</summary>
    public RunPace PreviousPacePhase;

    /// <summary>Moves up and down only.</summary>
    public RectTransform Needle = null!;

    /// <summary>The needle's resting y position.</summary>
    public float StartPoint;

    /// <summary>The needle's interpolation rate towards its target, per second.</summary>
    public float NeedleSpeed = 2;

    /// <summary>True once the bands' speed ranges are known. Until then any speed points at the middle of the baseline band.</summary>
    public bool BaselineSet { get; set; }

    /// <summary>Holds the needle at <see cref="StartPoint"/>.</summary>
    public bool HideSpeedometer { get; set; }

    public void ShowNeedle()
    {
        BaselineSet = true;
        GenerateSpeedRanges();
        HideSpeedometer = false;
    }

    /// <summary>Works out which speeds the three bands stand for; all are as wide as the baseline's.</summary>
    public void GenerateSpeedRanges()
    {
        var middle = SkillDisplaySlots[baseline];
        (middle.SpeedFloor, middle.SpeedMiddle, middle.SpeedCeiling) = (SpeedOf(SlowReference), SpeedOf(BaselineReference), SpeedOf(FastReference));
        var width = middle.SpeedCeiling - middle.SpeedFloor;

        var below = SkillDisplaySlots[slow];
        (below.SpeedFloor, below.SpeedMiddle, below.SpeedCeiling) = (middle.SpeedFloor - width, middle.SpeedFloor - width / 2, middle.SpeedFloor);

        var above = SkillDisplaySlots[fast];
        (above.SpeedFloor, above.SpeedMiddle, above.SpeedCeiling) = (middle.SpeedCeiling, middle.SpeedCeiling + width / 2, middle.SpeedCeiling + width);
    }

    /// <summary>The y position that the needle should move towards.</summary>
    public float GetSpeedometerTarget(PaceValue speedKmh, RunPace currentPace)
    {
        if (HideSpeedometer)
            return StartPoint;
        Needle.SceneObject.SetActive(true);
        if (currentPace == RunPace.Stopped || speedKmh.KilometersPerHour == 0)
            return StartPoint;
        if (!BaselineSet)
            return SkillDisplaySlots[baseline].Middle;
        return currentPace switch
        {
            RunPace.Normal => FindClosestTarget(SkillDisplaySlots[baseline], speedKmh),
            RunPace.Fast => FindClosestTarget(SkillDisplaySlots[fast], speedKmh),
            RunPace.Slow => FindClosestTarget(SkillDisplaySlots[slow], speedKmh),
            _ => StartPoint,
        };
    }

    /// <summary>Snaps a speed to the band's bottom, middle or top position, whichever is nearest.</summary>
    public float FindClosestTarget(SkillDisplay slot, PaceValue speed)
    {
        var kmh = speed.KilometersPerHour;
        if (kmh >= slot.SpeedCeiling)
            return slot.Top;
        if (kmh <= slot.SpeedFloor)
            return slot.Bottom;

        var (toTop, toBottom, toMiddle) = (slot.SpeedCeiling - kmh, kmh - slot.SpeedFloor, MathF.Abs(kmh - slot.SpeedMiddle));
        if (toTop <= toBottom && toTop <= toMiddle)
            return slot.Top;
        return toBottom <= toMiddle ? slot.Bottom : slot.Middle;
    }

    /// <summary>Moves the needle one frame's step towards a y position, and updates the audio variables.</summary>
    public void MoveNeedle(float spot)
    {
        var from = Needle.AnchoredPosition.Y;
        var y = from + (spot - from) * Math.Clamp(Time.Delta * NeedleSpeed, 0, 1);
        var top = SkillDisplaySlots[fast].Top;
        AudioSpeedometerSpeed.RuntimeValue = StartPoint == top ? 0 : 100 * Math.Clamp((y - StartPoint) / (top - StartPoint), 0, 1);
        BindYValueToAudioSpeedometerEvent(y);
        Needle.AnchoredPosition = new(0, y);
    }

    /// <summary>Sets <see cref="AudioSpeedometerPacePhase"/> when the needle crosses into a neighbouring band.</summary>
    public void BindYValueToAudioSpeedometerEvent(float currentY)
    {
        var band = BandAt(currentY);
        var crossing = (PreviousPacePhase, band) switch
        {
            (RunPace.Normal, RunPace.Slow) => 1,
            (RunPace.Slow, RunPace.Normal) => 2,
            (RunPace.Fast, RunPace.Normal) => 3,
            (RunPace.Normal, RunPace.Fast) => 4,
            _ => 0,
        };
        if (crossing != 0)
            AudioSpeedometerPacePhase.RuntimeValue = crossing;
        PreviousPacePhase = band;
    }

    private RunPace BandAt(float y)
    {
        if (y <= SkillDisplaySlots[slow].UpperBound)
            return RunPace.Slow;
        if (y <= SkillDisplaySlots[baseline].UpperBound)
            return RunPace.Normal;
        if (y > SkillDisplaySlots[baseline].UpperBound)
            return RunPace.Fast;
        log.Warn("Speed segment out of bounds?");
        return RunPace.Slow;
    }

    private static float SpeedOf(FloatReference pace) => pace.Value == 0 ? 0 : 60 / pace.Value;
}
