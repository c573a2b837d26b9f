namespace Trailvex.Client.Map;

/// <summary>Base of what the map view draws for one element of a map: a platform, a path or a milestone.</summary>
public abstract class MapElementItem : Component
{
    internal PathroverMapView view = null!;

    /// <summary>The element's id in the content and in the map detail.</summary>
    public string Id { get; set; } = Guid.NewGuid().ToString();

    public MapElement? data { get; set; }

    /// <summary>Null until a map detail has reached the item.</summary>
    public MapElementDetail? detail { get; set; }

    public bool isCurrentElement => PathroverMapController.Instance.CachedMapDetail?.Player?.CurrentMapElement is { } current
        && current.ElementId == detail?.ElementId;

    public bool isNextElement => PathroverMapController.Instance.pathroverMapMainView?.mapView?.GetNextMapElement(0)?.detail is { } next
        && next.ElementId == detail?.ElementId;

    /// <summary>Called with every new map detail.</summary>
    public virtual void Initialize(MapElementDetail? elementDetail) => detail = elementDetail;

    /// <summary>Shows the visited look at once.</summary>
    public virtual void SetVisited() { }

    public virtual FrameTask AnimateVisited() => FrameTask.CompletedTask;

    public virtual FrameTask AnimateLeaving() => FrameTask.CompletedTask;
}
