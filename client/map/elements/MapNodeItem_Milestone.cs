using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Map;

/// <summary>A marker on a path, which changes its look when the pin passes it.</summary>
public class MapNodeItem_Milestone : MapNodeItem
{
    private const float FadeSeconds = 1;

    internal PlatformConnector connector = null!;

    /// <summary>Its place on the connector, from 0 to 1.</summary>
    internal float percent;

    internal SoundEvent visitedSfx = Parts.Sound("Visited");

    public new MapNode_Milestone? data { get => base.data as MapNode_Milestone; set => base.data = value; }

    /// <summary>The pin has passed this item since the map view was built.</summary>
    public bool visited { get; private set; }

    public override void Initialize(MapElementDetail? elementDetail)
    {
        base.Initialize(elementDetail);
        if (elementDetail is { Cleared: true } && percent < connector.lastSeenPercent)
            ShowCleared(true);
    }

    /// <summary>Acts on the first call only, and doesn't wait for the fade.</summary>
    public override FrameTask AnimateVisited()
    {
        if (!visited)
        {
            clearedGroup.TweenAlpha(1, FadeSeconds);
            visited = true;
            PlaySfx();
        }
        return FrameTask.CompletedTask;
    }

    public void PlaySfx() => WWiseHelper.PostEventWithoutCallback(visitedSfx);
}
