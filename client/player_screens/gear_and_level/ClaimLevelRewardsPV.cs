/*
 * Switches the level-up popup's buttons between their normal and waiting states and handles their
 * taps. Start begins the lookup of the ClaimLevelRewardsPVC, and ShareAsync awaits that task when
 * the player taps share. Next calls OnFinished, and once the modal's wait ends,
 * WaitForModalCompleteOrCancelled puts the buttons back to normal. The claim itself isn't made in
 * this class.
 */
using Trailvex.Client.Missions;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

public partial class ClaimLevelRewardsPV : AbstractGenericModalPopupPV<ClaimLevelRewardsPVC, ClaimLevelRewardsPV>
{
    internal BaseRewardListHandler rewardListHandler = null!;
    internal PlayerLevelProgress playerLevelProgress = null!;
    internal Label playerLevelLabel = null!;

    /// <summary>The caption beside the level. Its text is set by the layout only.</summary>
    internal Label xpLabel = null!;

    /// <summary>Not bound to the button: once the claim has succeeded, RewardsController shows the rewards on its own pages.</summary>
    internal PanelPusher nextButtonPusher = null!;

    internal Button nextButton = null!;
    internal Button shareButton = null!;
    internal LoadingWheel ClaimRewardsLoadingWheel = null!;
    internal Animator confettiAnimator = null!;
    internal string EmitTrigger = "Emit";

    /// <summary>This screen's own panel type.</summary>
    internal PanelTypeAssetReference levelRewardPanel = null!;

    internal SoundEvent startXpSoundEvent = null!;
    internal SoundEvent onLevelCompleteSoundEvent = null!;
    internal SoundEvent stopXpSoundEvent = null!;

    /// <summary>
    /// Assigned in Start and kept, so each share reuses the same lookup. Its result may be null.
    /// </summary>
    private Task<ClaimLevelRewardsPVC?> LevelRewardPvcTask = null!;

    public override async FrameTask<bool> WaitForModalCompleteOrCancelled()
    {
        var goesOn = await base.WaitForModalCompleteOrCancelled();
        // Clears the waiting state whether the modal was completed or cancelled, so the buttons
        // are usable when the popup is shown again.
        SetLoadingPlayerLevelRewards(false);
        return goesOn;
    }

    public void OnClaimRewards() => OnFinished();
    public void OnShare() => ShareAsync().Forget();

    /// <summary>
    /// The wheel takes the place of Next, while share stays visible but can't be pressed.
    /// </summary>
    public void SetLoadingPlayerLevelRewards(bool isLoadingPlayerLevelRewards)
    {
        ClaimRewardsLoadingWheel.SceneObject.SetActive(isLoadingPlayerLevelRewards);
        nextButton.SceneObject.SetActive(!isLoadingPlayerLevelRewards);
        SetShareButtonEnabled(!isLoadingPlayerLevelRewards);
    }

    public void SetShareButtonEnabled(bool enabled) => shareButton.Interactable = enabled;

    protected override void Start() => LevelRewardPvcTask = PVCHelper.Instance.GetMainPVC<ClaimLevelRewardsPVC>(levelRewardPanel);

    private async FrameTask ShareAsync()
    {
        // Disabled before the await, so a second tap can't start another share meanwhile. The
        // finally block enables it again even when the lookup fails or gives null.
        SetShareButtonEnabled(false);
        try
        {
            (await LevelRewardPvcTask)?.DoShare();
        }
        finally
        {
            SetShareButtonEnabled(true);
        }
    }
}
