using Newtonsoft.Json;

namespace OskelShared.Package.Model.PathroverMaps;

/// <summary>The state of one element of a player's map.</summary>
public abstract class MapElementDetail : BaseJsonObject, IMapElementContext
{
    /// <summary>The remaining distance of an element that is not on the player's path.</summary>
    public static readonly DistanceValue OffPathDistance = new(-1f);

    public string ElementId { get; set; } = "";
    public bool Cleared { get; set; }

    [JsonIgnore] public abstract ISingleplayerMapContext? MapContext { get; }
    [JsonIgnore] public bool ElementIsOnPlayerPath => RemainingPath.Contains(this);

    /// <summary>How far the player still has to run before the element.</summary>
    [JsonIgnore]
    public DistanceValue RemainingDistanceToElement
    {
        get
        {
            var path = RemainingPath;
            if (!path.Contains(this))
                return OffPathDistance;

            var distance = DistanceValue.Zero;
            var elements = MapContext?.TheMap?.elementsDict;
            foreach (var element in path.TakeWhile(element => element != this))
            {
                if (elements?.GetValueOrDefault(element.ElementId) is not PlatformConnection connection)
                    continue;
                distance += DistanceValue.FromMiles(connection.Miles);
                if (element == MapContext!.Player!.CurrentElement)
                    distance -= ((IMapPathConnectorContext)element).DistanceTraveled;
            }
            return distance;
        }
    }

    private List<IMapElementContext> RemainingPath =>
        ((SingleplayerPathroverMapPlayerDetail?)MapContext?.Player)?.GetCurrentRemainingPathForPlayer() ?? [];

    /// <summary>The client's action queue; null on the backend.</summary>
    protected static IClientMapActionQueueManager? ActionQueue => ClientPathroverMapsControllerProvider.Instance?.ActionQueue;

    /// <summary>Adds this element and everything that can be reached from it.</summary>
    public virtual void MapElementToDictionary(Dictionary<string, MapElementDetail> map)
    {
        if (!string.IsNullOrEmpty(ElementId))
            map[ElementId] = this;
    }

    public virtual void UpdateLastSeenState() { }

    public virtual FrameTask UseItemAsync(InventoryItemInstance itemInstance) => FrameTask.CompletedTask;

    protected static void AddToDictionary(MapElementDetail? element, Dictionary<string, MapElementDetail> map)
    {
        if (element is not null && !string.IsNullOrEmpty(element.ElementId) && !map.ContainsKey(element.ElementId))
            element.MapElementToDictionary(map);
    }
}
