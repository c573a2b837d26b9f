using Trailvex.Client.Missions;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Map;

/// <summary>Asks whether the player claims a destroyed obstacle's rewards with or without the bonus.</summary>
public class ObstacleRewardsPanelPVC : KelvadiPVCModalBehaviour<ObstacleRewardsPanelPV, ObstacleRewardsPanelPVC.EObstacleRewardModalResults>
{
    private const string ShareSentence = "I just destroyed an obstacle in Trailvex!";

    private static readonly ILog log = LogManager.GetLogger(nameof(ObstacleRewardsPanelPVC));

    /// <summary>Fills the view once it has appeared. Runs once: a panel that appears again has been answered.</summary>
    private Action? setupAction;

    /// <summary>Written by the view.</summary>
    public EObstacleRewardModalResults resultState { get; set; }

    public void Setup(MapNodeItem_Platform_Obstacle obstacle, Sprite sprite, string label) => setupAction = () => View!.Setup(obstacle, sprite, label);

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        setupAction?.Invoke();
        setupAction = null;
    }

    public override async FrameTask<EObstacleRewardModalResults> WaitForModalCompletedOrCancelled()
    {
        if (await View!.WaitForModalCompleteOrCancelled())
            log.Info("Player selected to Claim obstacle Rewards");
        return resultState;
    }

    public void DoShare() => DeviceSharing.ShareScreenshot(ShareSentence, $"{ShareSentence} {DeviceSharing.Tags}", null, RewardsController.Instance.ShareURL);

    public enum EObstacleRewardModalResults
    {
        None = 0,
        Continue = 1,
        ContinueWithAd = 2,
        Cancelled = 3,
    }
}
