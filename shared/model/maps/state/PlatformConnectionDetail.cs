/*
 * Models the path between two platforms, with the distance run along it, the distance last seen
 * and its milestones. New distance goes into Distance alone, and UpdateLastSeenState copies it
 * later, so the two differ by what the player has not seen yet. For the index by id the path hands
 * on both end nodes, which carries the walk from one platform to the next.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.PathroverMaps;

public class PlatformConnectionDetail : MapElementDetail, IMapPathConnectorContext
{
    private Dictionary<string, MapMilestoneNodeDetail>? milestones;

    public SingleplayerPathroverMapDetail? MapDetail { get; set; }

    /// <summary>The distance run along this path.</summary>
    [JsonConverter(typeof(DistanceValueJsonConverter))]
    public DistanceValue Distance { get; set; }

    /// <summary>The distance that the player last saw on this path.</summary>
    [JsonConverter(typeof(DistanceValueJsonConverter))]
    public DistanceValue LastSeenDistance { get; set; }
    public MapPlatformNodeDetail? FromNode { get; set; }
    public MapPlatformNodeDetail? ToNode { get; set; }
    public Dictionary<string, MapMilestoneNodeDetail> Milestones { get => milestones ??= []; set => milestones = value; }

    [JsonIgnore] public override ISingleplayerMapContext? MapContext => MapDetail;
    [JsonIgnore] public virtual IMapNodeContext? StartingNode => FromNode;
    [JsonIgnore] public virtual IMapNodeContext? EndingNode => ToNode;
    [JsonIgnore] public virtual DistanceValue DistanceTraveled => Distance;
    [JsonIgnore] public virtual DistanceValue LastSeenDistanceTraveled => LastSeenDistance;

    public virtual void AddDistanceTraveled(DistanceValue distance) => Distance += distance;

    /// <summary>
    /// Milestones are keyed by element id; an unknown id gives null.
    /// </summary>
    public virtual IMapPathMilestoneContext? GetMilestone(string elementId) => Milestones.GetValueOrDefault(elementId);

    public override void UpdateLastSeenState()
    {
        // With Distance at 5 km and LastSeenDistance at 3 km, the 2 km between them count as seen
        // from here on.
        LastSeenDistance = Distance;
        ActionQueue?.EnqueueUpdateLastSeenState(ElementId, flush: false).Forget();
    }

    public override void MapElementToDictionary(Dictionary<string, MapElementDetail> map)
    {
        base.MapElementToDictionary(map);
        AddToDictionary(FromNode, map);
        AddToDictionary(ToNode, map);
        // The graph can lead to this path from either end, so milestones that are already in the
        // map are not walked again.
        foreach (var (id, milestone) in Milestones)
            if (!map.ContainsKey(id))
                milestone.MapElementToDictionary(map);
    }
}
