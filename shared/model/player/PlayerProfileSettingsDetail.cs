namespace OskelShared.Package.Model.Player;

/// <summary>A player's paces, in kilometres per hour.</summary>
public class PlayerProfileSettingsDetail : BaseJsonObject
{
    public float BaselinePaceKmh { get; set; }
    public float FastPaceKmh { get; set; }
    public float SlowPaceKmh { get; set; }
    public int NumRunsSincePaceCalibration { get; set; }
}
