/*
 * Models a platform of the map as a node whose connections lead in and out, one of which may be
 * chosen. The connections refer back to their end nodes, so the elements form a graph, which
 * MapElementToDictionary walks to fill an index by id. A change is made here at once and then
 * queued on ActionQueue without waiting for the result.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.PathroverMaps;

public class MapPlatformNodeDetail : MapNodeDetail, IMapNodeContext
{
    private List<PlatformConnectionDetail>? pathsFrom;
    private List<PlatformConnectionDetail>? pathsTo;

    public SingleplayerPathroverMapDetail? MapDetail { get; set; }
    /// <summary>
    /// Created on first read, so a null list reads as empty.
    /// </summary>
    public List<PlatformConnectionDetail> PathsFrom { get => pathsFrom ??= []; set => pathsFrom = value; }
    public List<PlatformConnectionDetail> PathsTo { get => pathsTo ??= []; set => pathsTo = value; }
    public PlatformConnectionDetail? ChosenPath { get; set; }

    [JsonIgnore] public override ISingleplayerMapContext? MapContext => MapDetail;
    /// <summary>
    /// Builds a new list on each read, so adding to it does not change PathsFrom.
    /// </summary>
    [JsonIgnore] public virtual List<IMapPathConnectorContext> PathsFromNode => [.. PathsFrom];
    [JsonIgnore] public virtual List<IMapPathConnectorContext> PathsToNode => [.. PathsTo];
    IMapPathConnectorContext? IMapNodeContext.ChosenPath => ChosenPath;

    public virtual void SetChosenPathFromNode(IMapPathConnectorContext path)
    {
        // A path of another type leaves the choice as it was and queues nothing.
        if (path is not PlatformConnectionDetail chosen)
            return;
        ChosenPath = chosen;
        ActionQueue?.EnqueueSetPath(chosen.ElementId, flush: false).Forget();
    }

    public override void UpdateLastSeenState() => ActionQueue?.EnqueueUpdateLastSeenState(ElementId, flush: false).Forget();

    public override void MapElementToDictionary(Dictionary<string, MapElementDetail> map)
    {
        base.MapElementToDictionary(map);
        foreach (var path in PathsTo.Concat(PathsFrom))
            AddToDictionary(path, map);
    }
}
