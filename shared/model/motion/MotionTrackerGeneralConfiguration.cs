namespace OskelShared.Package.Model.Motion;

public class MotionTrackerGeneralConfiguration : GameData, IAuthoredCheck
{
    /// <summary>Used when a requested configuration is unknown.</summary>
    public bool IsDefault;

    /// <summary>When true, only steps count, not location fixes.</summary>
    public bool IndoorMode;

    [Authored] private float maxReasonableHumanSpeed = 40;
    [Authored] private InspectorTimeSpan inactivityTime = new() { Seconds = 6 };

    public PaceValue MaxReasonableHumanSpeed => new(maxReasonableHumanSpeed);
    public TimeSpan InactivityTime => inactivityTime.GetTimeSpan();

    public virtual IEnumerable<string> Check()
    {
        if (InactivityTime < TimeSpan.Zero)
            yield return "Inactivity time must represent a positive or zero span of time.";
    }
}
