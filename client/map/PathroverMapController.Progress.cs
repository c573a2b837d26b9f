using Trailvex.Client.Utility;

namespace Trailvex.Client.Map;

// Queries about the player's progress on a map and the time that is left for it.
public partial class PathroverMapController
{
    public static bool HasPassedFirstBarricade => Instance.CachedMapDetail is { TheMap.DefaultMap: false } or { Player.ObstaclesCleared: > 0 };

    /// <summary>Reads the previous detail, since a cleared stronghold is followed by a new map. The default map doesn't count.</summary>
    public static bool HasPassedFirstStronghold => Instance.LastMapDetail is { TheMap.DefaultMap: false, Player.StrongholdsCleared: > 0 };

    /// <summary>Zero without a map, negative once it has expired.</summary>
    public static TimeSpan GetTimeLeft(SingleplayerPathroverMapDetail? detail) => detail == null ? TimeSpan.Zero : detail.EndTime - Time.UtcNow;

    public static bool IsMapExpired(SingleplayerPathroverMapDetail? detail) => GetTimeLeft(detail) <= TimeSpan.Zero;

    public static MapElementDetail? GetMapElement(SingleplayerPathroverMapDetail? detail, string? id) =>
        string.IsNullOrWhiteSpace(id) ? null : detail?.NodeMap.GetValueOrDefault(id);

    public static MapElementDetail? GetCurrentMapElement(SingleplayerPathroverMapDetail? detail) => detail?.Player?.CurrentMapElement;

    public static MapElementDetail? GetPreviousMapElement(SingleplayerPathroverMapDetail? detail) => detail?.Player?.PreviousMapElement;

    public static MapPlatformNodeDetail? GetRootNode(SingleplayerPathroverMapDetail? detail) => detail?.RootNode;

    public string GetTimeLeftAsString(SingleplayerPathroverMapDetail? detail) => GetTimeLeft(detail) switch
    {
        { TotalSeconds: <= 0 } => mapExpiredString,
        { TotalSeconds: <= 60 } left => $"{left.TotalSeconds:F1}s",
        var left => left.ToDaysHoursMinutes(),
    };

    /// <summary>Zero while the player stands on a platform.</summary>
    public DistanceValue DistanceTraveledTowardsNextPlatform() =>
        GetCurrentMapElement(CachedMapDetail) is PlatformConnectionDetail path ? path.Distance : DistanceValue.Zero;
}
