/*
 * Binds the steps display to paths in the data store. Show first asks for the activity permission,
 * then has Follow register a listener for each path and apply the current value, so the first
 * display and later changes go through the same methods. RemoveListeners mirrors that set of paths
 * and runs on hiding, on destruction and before each new registration. The countdown does not use
 * the store: Update works it out from the steps event, whether or not the tab is showing.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

/// <summary>Shows the day's steps against the goal, and the goal's reward, from what <see cref="StepCounterController"/> writes to the data store.</summary>
public partial class DailyLoginStepsTab : DailyLoginTab
{
    private const string ShareSubject = "My daily steps goal in Trailvex";
    private const string ShareText = $"Every step keeps the valley awake. Can you outwalk me today? {DeviceSharing.Tags}";

    internal DailyLoginStepsTabProgressBar progressBar = null!;
    internal Label rewardAmountText = null!;
    internal Label resetTimeText = null!;
    internal Image rewardIcon = null!;
    internal Image gearIcon = null!;
    internal Button claimButton = null!;
    internal SceneObject rewardClaimedLabel = null!;
    internal SceneObject activityPermissionWarning = null!;
    internal SceneObject updateGoalsSection = null!;
    internal SceneObject cannotUpdateGoalsUntilTomorrowLabel = null!;
    internal PanelTypeAssetReference stepsGoalPanelRef = null!;

    private static Gear? SelectedGear => DataStore.Get<Gear>(DataPaths.StepCountingSelectedGear);

    public override async FrameTask Show(DailyLoginPanelPV view)
    {
        await base.Show(view);
        // The player may take a while to answer, so the state of the tab has to be checked again
        // afterwards.
        await StepCounterController.RequestActivityPermission().WithToken(DestroyToken);
        if (!isShowing || !IsActiveAndEnabled) // closing the popup does not hide its tab
            return;
        HandleActivityPermissionWarning();
        // Show can run again without a Hide in between; without this each listener would be
        // registered twice.
        RemoveListeners();
        Follow<int>(DataPaths.StepCountingDisplaySteps, progressBar.UpdateDisplay);
        Follow<bool>(DataPaths.StepCountingHasMetGoal, UpdateClaimButton);
        Follow<bool>(DataPaths.StepCountingRewardClaimed, UpdateRewardClaimedState);
        Follow<int>(DataPaths.StepCountingCurrentGoalIndex, OnCurrentStepGoalChanged);
        Follow<Gear?>(DataPaths.StepCountingSelectedGear, OnSelectedGearChanged);
        // On the first visit only, the goal panel opens by itself; the flag set below makes later
        // visits stop here.
        if (PlayerCustomDataController.Instance.HasSeenStepsTabFirstTime)
            return;
        OnUpdateGoals();
        PlayerCustomDataController.Instance.HasSeenStepsTabFirstTime = true;
    }

    public override void Hide()
    {
        base.Hide();
        RemoveListeners();
    }

    public async FrameTask OnClaimReward()
    {
        // Disabled before the await, so a second tap cannot start another claim while the first is
        // running.
        claimButton.Interactable = false;
        if (!await StepCounterController.Instance.OnClaimReward().WithToken(DestroyToken))
        {
            // Goes back to the stored goal state instead of simply enabling the button, so a
            // failed claim can be tried again only while the goal counts as met.
            UpdateClaimButton(DataStore.Get<bool>(DataPaths.StepCountingHasMetGoal));
            return;
        }

        // Swaps the claim pair at once. The goal button and its note change in
        // UpdateRewardClaimedState, when the stored claim flag does.
        claimButton.SceneObject.SetActive(false);
        rewardClaimedLabel.SetActive(true);
    }

    public void OnShareButtonClicked() => DeviceSharing.ShareScreenshot(ShareSubject, ShareText, null, RewardsController.Instance.ShareURL);

    public void OnUpdateGoals() => PVCHelper.Instance.PushMain(stepsGoalPanelRef).Forget();

    public void OnOpenNativeSettingsButton() => StepCounterController.OpenNativeSettings();

    protected override void Update()
    {
        // Without a steps event there is nothing to count down to, and the section stays as it is.
        if (StepCounterController.stepsEventDetail is not { } stepsEvent)
            return;
        var left = stepsEvent.EndTimeUtc - Time.UtcNow;
        // Held at zero, so an event that has ended does not show a negative time.
        resetTimeText.Text = (left > TimeSpan.Zero ? left : TimeSpan.Zero).ToHoursMinutes();
        resetTimeSection.SetActive(true);
    }

    protected override void OnApplicationFocus(bool focused)
    {
        // Coming back from the phone's settings gives the game focus again, and the permission may
        // have changed there.
        if (focused)
            HandleActivityPermissionWarning();
    }

    /// <summary>
    /// The store would otherwise go on calling methods of a destroyed tab.
    /// </summary>
    protected override void OnDestroy() => RemoveListeners();

    /// <summary>Listens to a path and applies its current value.</summary>
    private static void Follow<T>(string path, Action<T> listener)
    {
        DataStore.AddListener(path, listener);
        // The current value is passed on even if it is null, as with no gear selected, so a
        // listener for a reference type has to accept null.
        listener(DataStore.Get<T>(path)!);
    }

    private void RemoveListeners()
    {
        // Paths, types and methods must match the Follow calls in Show; a path added there needs
        // its line here. Delegates made from the same object and method are equal, so removal
        // works without keeping them.
        DataStore.RemoveListener<int>(DataPaths.StepCountingDisplaySteps, progressBar.UpdateDisplay);
        DataStore.RemoveListener<bool>(DataPaths.StepCountingHasMetGoal, UpdateClaimButton);
        DataStore.RemoveListener<bool>(DataPaths.StepCountingRewardClaimed, UpdateRewardClaimedState);
        DataStore.RemoveListener<int>(DataPaths.StepCountingCurrentGoalIndex, OnCurrentStepGoalChanged);
        DataStore.RemoveListener<Gear?>(DataPaths.StepCountingSelectedGear, OnSelectedGearChanged);
    }

    private void HandleActivityPermissionWarning()
    {
        var hasPermission = StepCounterController.HasActivityPermission();
        progressBar.SceneObject.SetActive(hasPermission);
        activityPermissionWarning.SetActive(!hasPermission);
    }

    private void UpdateClaimButton(bool hasMetGoal) => claimButton.Interactable = hasMetGoal;

    private void UpdateRewardClaimedState(bool hasClaimedReward)
    {
        claimButton.SceneObject.SetActive(!hasClaimedReward);
        updateGoalsSection.SetActive(!hasClaimedReward);
        rewardClaimedLabel.SetActive(hasClaimedReward);
        cannotUpdateGoalsUntilTomorrowLabel.SetActive(hasClaimedReward);
    }

    private void OnCurrentStepGoalChanged(int goalIndex)
    {
        // The store holds only the index of the goal; the steps needed and the sparks awarded both
        // come from its tier.
        var tier = StepCounterController.GetTier(goalIndex);
        progressBar.Setup(tier.RequiredSteps);
        rewardAmountText.Text = $"{tier.RewardedSparks}";
    }

    /// <summary>
    /// Without a gear the present pictures stay.
    /// </summary>
    private void OnSelectedGearChanged(Gear? gear) => gear?.LoadPictures((gearImage, sparksImage) =>
    {
        // The pictures may arrive after the tab is gone or another gear has been selected; a late
        // result is then dropped, so it cannot overwrite the newer one.
        if (this.Exists() && gear == SelectedGear)
            (gearIcon.Sprite, rewardIcon.Sprite) = (gearImage, sparksImage);
    });
}
