using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>The fixes and step readings since the last update.</summary>
[method: JsonConstructor]
public class MotionTrackerUpdateCommand(List<Coordinate>? gpsCoordinates, List<StepCount>? stepCounts) : BaseServerCommand
{
    public List<Coordinate> GpsCoordinates { get; } = gpsCoordinates ?? [];
    public List<StepCount> StepCounts { get; } = stepCounts ?? [];
}
