/*
 * Carries a runner's distance, pace and position to the server, with a flag for a mocked location.
 */
namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>A runner's progress.</summary>
public class PlayerRunUpdate : BaseServerCommand
{
    /// <summary>In kilometres.</summary>
    public float Distance { get; set; }
    public RunPace Pace { get; set; }
    public double Latitude { get; set; }
    public double Longitude { get; set; }
    public bool MockedLocation { get; set; }
}
