namespace Trailvex.Client.Map;

// How far the player has come. False as long as the map hasn't.
public partial class PathroverMapController
{
    public static bool HasPassedFirstBarricade =>
        Instance.CachedMap is { } map && (map.TheMap is { DefaultMap: false } || map.Player is { ObstaclesCleared: > 0 });

    /// <summary>On the map that the player travels now; the first of all maps doesn't count.</summary>
    public static bool HasPassedFirstStronghold => Instance.CachedMap is { TheMap.DefaultMap: false, Player.StrongholdsCleared: > 0 };

    private SingleplayerPathroverMapDetail? CachedMap =>
        cachedMapTask is { } task && task.AsTask().IsCompletedSuccessfully ? task.AsTask().Result : null;
}
