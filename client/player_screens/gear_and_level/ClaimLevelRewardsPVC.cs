using Trailvex.Client.Host;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

/// <summary>The level-up popup, which claims the level's rewards. Its result is the backend's response; null when it was cancelled.</summary>
public partial class ClaimLevelRewardsPVC : KelvadiPVCModalBehaviour<ClaimLevelRewardsPV, PlayerLevelUpResponse?>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ClaimLevelRewardsPVC));

    /// <summary>The level before the claim.</summary>
    public int OldLevel;

    // The bar's fill before the claim, clamped to 0..1. A value that is not finite counts as 1.
    public float OldRatValue { get; set => field = ToFill(value); }
    public float NewRatValue { get; set => field = ToFill(value); }

    /// <summary>The level has been claimed since the screen appeared.</summary>
    public bool complete;

    /// <summary>A page that nothing pushes: RewardsController shows the level's rewards on its own pages.</summary>
    internal PanelTypeAssetReference levelRewardPanel = new(PlayerPanels.LevelReward);

    public static void PopulateBaseRewardList(BaseRewardListHandler list, List<BaseReward> rewards)
    {
        list.DespawnAll();
        foreach (var reward in rewards)
            list.CreateOrUpdateFromPool(reward);
    }

    public static void AppendMissionRewardList(BaseRewardListHandler list, List<MissionArea> missions)
    {
        if (missions.Count > 0)
            list.CreateOrUpdateFromPool(missions);
    }

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        complete = false;
        var view = View!;
        view.playerLevelLabel.Text = $"{OldLevel}";
        view.playerLevelProgress.ProgressValue = OldRatValue;
        view.rewardListHandler.DespawnAll();
        view.SetLoadingPlayerLevelRewards(false);
        ShowButtons(false);
    }

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        StartExpSoundEvent();
        BeginExperienceBarAnimation();
    }

    public override async FrameTask<PlayerLevelUpResponse?> WaitForModalCompletedOrCancelled()
    {
        var view = View!;
        if (!await view.WaitForModalCompleteOrCancelled())
        {
            Log("Claim Level Rewards panel view was cancelled. Will not attempt to claim rewards and level up.");
            return null;
        }

        Log($"Player selected to Claim Level Rewards for level {playerController.LocalPlayerLevel}.");
        Log("Attempting to increase player level and claim the level-up rewards.");
        view.SetLoadingPlayerLevelRewards(true);
        var answer = await playerController.UpgradePlayerLevel() ?? throw new UnhandledGameStateException("Failed to claim level-up rewards.");
        Log("Successfully increased player's level and received claimed reward details.");
        complete = true;
        return answer;
    }

    /// <param name="level">The level before the claim.</param>
    public void ShowRewardsWithSoundsAndAnimations(int level)
    {
        var view = View!;
        PopulateBaseRewardList(view.rewardListHandler, PlayerController.GetRewardsForNextLevel(level));
        AppendMissionRewardList(view.rewardListHandler, MissionAreasController.GetMissionsForNextLevel(level, true));
        view.confettiAnimator.SetTrigger(view.EmitTrigger);
        WWiseHelper.PostEventWithoutCallback(view.onLevelCompleteSoundEvent);
        ShowButtons(true);
        Log($"Player just leveled up to {playerController.LocalPlayerLevel + 1}");
    }

    /// <summary>Offered before the claim: the player's level is still the old one.</summary>
    public void DoShare() => DeviceSharing.ShareScreenshot(
        "I just leveled up in Trailvex!",
        $"I'm now Level {playerController.LocalPlayerLevel + 1} in Trailvex! {DeviceSharing.Tags}",
        null,
        rewardsController.ShareURL);

    protected override void OnDisable() => View?.rewardListHandler.DespawnAll();

    private static void Log(string text) => log.Info($"<color=#FFFF00>[EXP]</color> {text}");

    private void ShowButtons(bool shown)
    {
        View!.nextButton.SceneObject.SetActive(shown);
        View.shareButton.SceneObject.SetActive(shown);
    }

    private static float ToFill(float value) => float.IsFinite(value) ? Math.Clamp(value, 0, 1) : 1;
}
