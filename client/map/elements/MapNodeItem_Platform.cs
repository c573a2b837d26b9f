using Trailvex.Client.Utility;

namespace Trailvex.Client.Map;

/// <summary>A place that paths lead to. The pin's arrival or a tap opens its encounter.</summary>
public abstract class MapNodeItem_Platform : MapNodeItem
{
    private const float HighlightSeconds = 0.25f;

    internal PlatformStoryData? StoryData;
    internal Sprite defaultIcon = null!;
    internal Sprite? clearedIcon;

    /// <summary>Highlight the platform while the pin stands on it.</summary>
    internal CanvasGroup[] borderGroups = [];

    /// <summary>The paths that arrive.</summary>
    internal List<PlatformConnector> connectorsTo = [];

    /// <summary>The paths that leave.</summary>
    internal List<PlatformConnector> connectorsFrom = [];

    public new MapNode_Platform? data { get => base.data as MapNode_Platform; set => base.data = value; }
    public new MapPlatformNodeDetail? detail { get => base.detail as MapPlatformNodeDetail; set => base.detail = value; }

    public bool isRootPlatform => connectorsTo.Count == 0;
    public bool hasStoryData => StoryData != null;

    /// <summary>What is left to run; <see cref="MapElementDetail.OffPathDistance"/> when the player's path doesn't lead here.</summary>
    public DistanceValue distanceAway => detail?.RemainingDistanceToElement ?? DistanceValue.Zero;

    /// <summary>Runs the platform's encounter.</summary>
    public abstract FrameTask OnClick();

    /// <summary>Bound to a tap on the platform.</summary>
    public void OnTap()
    {
        if (view.AcceptsTaps)
            OnClick().Forget();
    }

    public override void SetVisited() => SetHighlight(1);

    /// <summary>Starts the fades without awaiting them.</summary>
    public override FrameTask AnimateVisited()
    {
        foreach (var border in borderGroups)
            border.TweenAlpha(1, HighlightSeconds);
        return FrameTask.CompletedTask;
    }

    public override FrameTask AnimateLeaving()
    {
        SetHighlight(0);
        return FrameTask.CompletedTask;
    }

    public bool VerifyStoryDataCompatibleWithThisNode(PlatformStoryData? storyData, out string errorMessage, out MessageSeverity errorType)
    {
        errorMessage = (this, storyData?.CompatiblePlatformType) switch
        {
            (_, null) => "",
            (MapNodeItem_Platform_Obstacle_Barricade, var type) => Require(ECompatiblePlatformType.Barricade, type),
            (MapNodeItem_Platform_Obstacle_Stronghold, var type) => Require(ECompatiblePlatformType.Stronghold, type),
            _ => "Story data is currently only supported for strongholds and barricades.",
        };
        errorType = errorMessage == "" ? MessageSeverity.None : MessageSeverity.Error;
        return errorMessage == "";

        static string Require(ECompatiblePlatformType own, ECompatiblePlatformType? type) =>
            type == own ? "" : $"This platform is a {own} platform. The assigned story data must have a 'CompatiblePlatformType' of '{own}'.";
    }

    private void SetHighlight(float alpha)
    {
        foreach (var border in borderGroups)
            border.Alpha = alpha;
    }
}
