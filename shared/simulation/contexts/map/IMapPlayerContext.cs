/*
 * Tracks the player's distance and the current and previous map elements, either of which may be
 * null.
 */
namespace OskelShared.Package.Simulation;

public interface IMapPlayerContext
{
    IEternalPlayerContext? Owner { get; }
    DistanceValue DistanceTraveled { get; }
    IMapElementContext? CurrentElement { get; }
    IMapElementContext? PreviousElement { get; }
    void AddDistanceTraveled(DistanceValue distance);
}
