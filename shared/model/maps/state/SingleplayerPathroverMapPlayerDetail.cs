/*
 * Tracks a player's progress on a map: the distance run and the ids of the current and the
 * previous element. The elements themselves are looked up in the index of MapDetail on each read,
 * so MapDetail must be set for the ids to resolve. The counts of cleared obstacles are taken from
 * the same index.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.PathroverMaps;

/// <summary>Where a player stands on the map.</summary>
public class SingleplayerPathroverMapPlayerDetail : BaseJsonObject, IMapPlayerContext
{
    /// <summary>The distance run on this map.</summary>
    [JsonConverter(typeof(DistanceValueJsonConverter))]
    public DistanceValue TotalDistance { get; set; }

    /// <summary>A platform or a path.</summary>
    public string? CurrentMapElementId { get; set; }
    public SingleplayerPathroverMapDetail? MapDetail { get; set; }
    public string? PreviousMapElementId { get; set; }

    [JsonIgnore] public IEternalPlayerContext? Owner { get; set; }
    [JsonIgnore] public DistanceValue DistanceTraveled => TotalDistance;
    [JsonIgnore] public MapElementDetail? CurrentMapElement => GetMapElement(CurrentMapElementId);
    [JsonIgnore] public MapElementDetail? PreviousMapElement => GetMapElement(PreviousMapElementId);
    [JsonIgnore] public IMapElementContext? CurrentElement => CurrentMapElement;
    [JsonIgnore] public IMapElementContext? PreviousElement => PreviousMapElement;
    [JsonIgnore] public int BarricadesCleared => CountCleared<MapBarricadeObstaclePlatformNodeDetail>();
    [JsonIgnore] public int StrongholdsCleared => CountCleared<MapStrongholdObstaclePlatformNodeDetail>();
    [JsonIgnore] public int ObstaclesCleared => BarricadesCleared + StrongholdsCleared;

    public void AddDistanceTraveled(DistanceValue distance) => TotalDistance += distance;

    /// <summary>
    /// A blank id, a missing map and an unknown id all give null.
    /// </summary>
    public MapElementDetail? GetMapElement(string? id) =>
        string.IsNullOrWhiteSpace(id) ? null : MapDetail?.NodeMap.GetValueOrDefault(id);

    /// <summary>The player's element and all that lie ahead on the chosen paths.</summary>
    public List<IMapElementContext> GetCurrentRemainingPathForPlayer()
    {
        var path = new List<IMapElementContext>();
        // A player whose element is not known starts from the root.
        IMapElementContext? next = CurrentMapElement ?? MapDetail?.RootNode;
        // Chosen paths can lead back to an element that is already listed; without this test the
        // walk would not end.
        while (next is not null && !path.Contains(next))
        {
            path.Add(next);
            // Paths and nodes alternate. On platform A with path P chosen towards B, and nothing
            // chosen at B, the result is A, P, B.
            next = next is IMapPathConnectorContext connector ? connector.EndingNode : ((IMapNodeContext)next).ChosenPath;
        }
        return path;
    }

    /// <summary>
    /// Scans the whole index on each call; without a map the count is 0.
    /// </summary>
    private int CountCleared<T>() where T : MapElementDetail =>
        MapDetail?.NodeMap.Values.OfType<T>().Count(element => element.Cleared) ?? 0;
}
