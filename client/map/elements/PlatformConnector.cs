namespace Trailvex.Client.Map;

/// <summary>The drawn path between two platforms. Its fill shows the share that has been travelled.</summary>
public class PlatformConnector : MapElementItem
{
    internal PolyLine lineRenderer = null!;
    internal PolyLine fillRenderer = null!;

    /// <summary>The path has authored bends; without them it is straight.</summary>
    internal bool customCurve;

    internal MapNodeItem_Platform? startPlatform;
    internal MapNodeItem_Platform? endPlatform;

    /// <summary>In the order in which the pin passes them.</summary>
    internal List<MapNodeItem_Milestone> milestones = [];

    public new PlatformConnection? data { get => base.data as PlatformConnection; set => base.data = value; }
    public new PlatformConnectionDetail? detail { get => base.detail as PlatformConnectionDetail; set => base.detail = value; }

    public SingleplayerPathroverMapDetail? mapDetail => view.mapDetail;
    public float lastSeenPercent => ShareOf(detail?.LastSeenDistance ?? DistanceValue.Zero);

    /// <summary>The path doesn't join two different platforms.</summary>
    public bool ShowBrokenPoints => startPlatform == null || endPlatform == null || startPlatform == endPlatform;

    public override void Initialize(MapElementDetail? elementDetail)
    {
        base.Initialize(elementDetail);
        SetProgress(lastSeenPercent);
    }

    /// <param name="percent">From 0 to 1.</param>
    public void SetProgress(float percent) => fillRenderer.Fill = percent;

    /// <summary>The share of the path's length that a distance covers.</summary>
    public float ShareOf(DistanceValue distance) => distance.Miles / data!.Miles;
}
