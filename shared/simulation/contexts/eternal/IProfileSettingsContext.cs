namespace OskelShared.Package.Simulation;

/// <summary>The paces of a player's profile, in kilometres per hour.</summary>
public interface IProfileSettingsContext
{
    float BaselinePace { get; set; }
    float FastPace { get; set; }
    float SlowPace { get; set; }
    int NumRunsSincePaceCalibration { get; set; }
}
