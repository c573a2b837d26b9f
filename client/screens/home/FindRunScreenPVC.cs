using Trailvex.Client.Datastore;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>The home screen: where the player is between runs.</summary>
public partial class FindRunScreenPVC : KelvadiPVCBehaviour<FindRunScreenPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(FindRunScreenPVC));

    internal ToastPanelTypeAssetReference missionAreasUpdating = new(WidgetPanels.MissionAreasUpdatingToast);
    internal PanelTypeAssetReference profilePanel = new(PlayerPanels.Profile);
    internal PanelTypeAssetReference joinTeamPanel = new(MatchmakingPanels.JoinTeam);
    internal Tutorial requiredTutorialToShowMapTutorials = Assets.Get<Tutorial>("tutorials/RunEnd");
    internal SoundEvent menuMusic = Assets.Get<SoundEvent>("sound/events/Music_Menu");

    /// <summary>Appearances can overlap; each brings its own popups, one after the other.</summary>
    private readonly TurnQueue modalTurns = new();

    private int appearances;

    /// <summary>The screen has come up, with everything that it shows first.</summary>
    public bool ReadyForAction { get; private set; }

    /// <summary>What must be there before the player sees the screen.</summary>
    public override List<Task> LoadRequirements() =>
    [
        playerController.LookupLocalPlayerProfile(includeSettings: true, includeRoleAndLoadout: true).AsTask(),
        eventsController.GetGameEvents().AsTask(),
    ];

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        ReadyForAction = false;
        await ShowBadges();
        if (!this.Exists())
            return; // a restart has unloaded the screen
        await ShowEvent();
        Subscribe();
        ShowWhatNewPlayersMiss();
        OnPlayerLevelRefreshed();
        DataStore.Set(DataPaths.IsInLobbyFlow, false);
        partyController.ListMissionInvitesFromFriends(false).Forget();
        if (await pvcHelper.GetMainPVC<JoinTeamPVC>(joinTeamPanel) is { TryingToJoinPartyCode: { Length: > 0 } } joinTeam)
            await joinTeam.TryJoinExistingInvite();
    }

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        if (!activeRunController.IsRunning)
            WWiseHelper.PostEventWithoutCallback(menuMusic);
        Device.Console.AddActions(this, "Home", TestTapTutoria, View!.TestOpenCalibrationModal);
        BecomeReady(++appearances).Forget();
    }

    public override void ViewWillDisappear()
    {
        base.ViewWillDisappear();
        Device.Console.RemoveActions(this);
        Unsubscribe();
        View!.pathroverMapMainView.ViewWillDisappear();
        View.RemoveProfileButtonListener(OnProfileButtonClicked);
    }

    /// <summary>Less than the base does: the popups that this screen has started go on without it.</summary>
    public override void ViewDidDisappear()
    {
        base.ViewDidDisappear();
        View!.pathroverMapMainView.ViewDidDisappear();
    }

    public void ToggleBypassEventLevelRequirement() => View!.ToggleBypassEventLevelRequirement();

    public void OnProfileButtonClicked() => pvcHelper.MainPVCActionThenPush<ProfilePVC>(profilePanel, profile => profile.TitleID = null).Forget();

    public void OnLocalPlayerAssetsUpdated(Dictionary<BaseItem, InventoryItemInstance?>? ignored)
    {
        View!.CoinsMeter.UpdateCount().Forget();
        View.PulsesMeter.UpdateCount().Forget();
    }

    public void OnPlayerLevelRefreshed()
    {
        var level = playerController.LocalPlayerLevel;
        View!.ShowLevel(level, GetLevelProgress(level));
    }

    public void OnMissionAreasExpired(List<MissionAreaScheduleEntry> missionAreas, bool didOurMissionExpire)
    {
        if (didOurMissionExpire)
            toastController.TryPushToast(missionAreasUpdating);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Device.Console.RemoveActions(this);
        Unsubscribe();
    }

    private async FrameTask BecomeReady(int appearance)
    {
        // Exactly one subscription, however often the screen appears.
        playerController.InventoryUpdated -= OnLocalPlayerAssetsUpdated;
        playerController.InventoryUpdated += OnLocalPlayerAssetsUpdated;
        var map = View!.pathroverMapMainView;
        await map.Initialize(View);
        await map.ViewWillAppear();
        await FrameTask.NextFrame(DestroyToken);
        RegisterPushNotifications();
        ScheduleAllNotifications().Forget();
        await modalTurns.Run(async () =>
        {
            if (IsCurrent())
                await TryShowAllModals();
        });
        await FrameTask.NextFrame(DestroyToken);
        if (!IsCurrent())
            return;
        if (tutorialController.IsCompleted(requiredTutorialToShowMapTutorials))
            await map.ShowMapTutorialsIfNeeded();
        await map.DisplayChanges();
        ReadyForAction = true;

        bool IsCurrent() => appearance == appearances && IsVisible;
    }

    /// <summary>Whoever has waited for the player or the backend may not go on in a game that is starting again.</summary>
    private void EndOnRestart()
    {
        if (bootstrapperController.IsRestarting || !this.Exists())
            throw new OperationCanceledException("The game starts again.");
    }

    private void Subscribe()
    {
        Unsubscribe();
        View!.RemoveProfileButtonListener(OnProfileButtonClicked);
        View.AddProfileButtonListener(OnProfileButtonClicked);
        playerController.PlayerLevelRefreshed += OnPlayerLevelRefreshed;
        missionAreasController.MissionAreasExpired += OnMissionAreasExpired;
    }

    private void Unsubscribe()
    {
        playerController.InventoryUpdated -= OnLocalPlayerAssetsUpdated;
        playerController.PlayerLevelRefreshed -= OnPlayerLevelRefreshed;
        missionAreasController.MissionAreasExpired -= OnMissionAreasExpired;
    }

    /// <summary>At the highest level the bar is full; without a profile it is empty.</summary>
    private float GetLevelProgress(int level)
    {
        if (level < 1)
            return 0;
        var needed = playerController.GetExperienceToNextLevel(level);
        return needed > 0 ? (float)playerController.LocalPlayerExp / needed : 1;
    }

    private void ShowWhatNewPlayersMiss()
    {
        var isNew = matchmakingController.IsMatchingWithFTUE(out _);
        View!.JoinButton.SceneObject.SetActive(!isNew);
        if (View.GameobjectsToDisableForFTUE.Length == 0)
            log.Warn($"No objects are assigned to {nameof(View.GameobjectsToDisableForFTUE)}.");
        foreach (var part in View.GameobjectsToDisableForFTUE)
            part.SetActive(!isNew);
    }
}
