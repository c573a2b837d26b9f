namespace Trailvex.Client.Store;

/// <summary>A place in the game that offers a reward for watching an ad.</summary>
public class AdUnit : Asset
{
    /// <summary>Its name at the backend.</summary>
    public string androidId = "";

    public bool isInitialized => details != null;

    /// <summary>What the backend knows of it.</summary>
    public AdPlacementDetails? details { get; set; }

    /// <summary>What the last watched ad has earned.</summary>
    public RewardAdActivityResult? lastRewardResult { get; set; }

    /// <summary>False while there are no ads.</summary>
    public FrameTask<bool> TryLoad() => FrameTask<bool>.FromResult(false);

    /// <summary>True when an ad was watched to its end and the backend has granted the reward.</summary>
    public FrameTask<bool> TryShow() => FrameTask<bool>.FromResult(false);
}
