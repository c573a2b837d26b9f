/*
 * Drives the home screen through its appearances: loads and shows the player's state, listens for
 * changes, and runs the popups and map tutorials in order. ViewWillAppear fills the view and
 * subscribes; ViewDidAppear then starts BecomeReady, which prepares the map, takes a turn in
 * modalTurns and finally sets ReadyForAction. Each appearance gets a number, so a run left over
 * from an earlier one stops at its next check. ViewWillDisappear undoes the subscriptions, and
 * OnDestroy repeats that for a screen destroyed without it.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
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
    internal SoundEvent menuMusic = Parts.Sound("Music_Menu");

    /// <summary>Serialises the popup sequences of overlapping appearances of the screen.</summary>
    private readonly TurnQueue modalTurns = new();

    /// <summary>
    /// Number of the latest appearance. BecomeReady compares its own number with it to learn
    /// whether the screen has appeared again since.
    /// </summary>
    private int appearances;

    /// <summary>True once the screen has appeared and its popups, map tutorials and map changes are done.</summary>
    public bool ReadyForAction { get; private set; }

    /// <summary>Shows what is known. The player's profile and the quest lines are renewed meanwhile.</summary>
    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        // Cleared before the slower steps, so callers don't act on the readiness of the previous
        // appearance.
        ReadyForAction = false;
        playerController.LookupLocalPlayerProfile(includeSettings: true, includeRoleAndLoadout: true).Forget();
        await ShowGameEvents();
        // Comes after the awaited game events, so the handlers are attached only once those are
        // shown. The direct call to OnPlayerLevelRefreshed below fills in the level without
        // waiting for an event.
        Subscribe();
        HideControlsFromNewPlayers();
        OnPlayerLevelRefreshed();
        DataStore.Set(DataPaths.IsInLobbyFlow, false);
        partyController.ListMissionInvitesFromFriends(false).Forget();
        // The pattern needs both an existing join screen and a non-empty party code; a null
        // screen, a null code or an empty one skips the join.
        if (await pvcHelper.GetMainPVC<JoinTeamPVC>(joinTeamPanel) is { TryingToJoinPartyCode: { Length: > 0 } } joinTeam)
            await joinTeam.TryJoinExistingInvite();
    }

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        // The menu music is left out while a run is going on, so that it doesn't play over the
        // run.
        if (!activeRunController.IsRunning)
            WWiseHelper.PostEventWithoutCallback(menuMusic);
        if (!activeRunController.IsInRun)
            ActiveRunController.RestoreLastEquippedGear(); // the game was closed during a practice run
        Device.Console.AddActions(this, "Home", TestTapTutoria, View!.TestOpenCalibrationModal);
        // Not awaited, since this override is synchronous. The number is raised first, so the new
        // run is the current one and any older run is outdated from here on.
        BecomeReady(++appearances).Forget();
    }

    public override void ViewWillDisappear()
    {
        base.ViewWillDisappear();
        Device.Console.RemoveActions(this);
        Unsubscribe();
        View!.pathroverMapMainView.ViewWillDisappear();
        // Removed separately because Unsubscribe covers the controllers' events but not the
        // button.
        View.RemoveProfileButtonListener(OnProfileButtonClicked);
    }

    /// <summary>Also notifies the map. Popups that this screen has started keep running.</summary>
    public override void ViewDidDisappear()
    {
        base.ViewDidDisappear();
        View!.pathroverMapMainView.ViewDidDisappear();
    }

    public void ToggleBypassEventLevelRequirement() => View!.ToggleBypassEventLevelRequirement();

    public void OnProfileButtonClicked() => pvcHelper.MainPVCActionThenPush<ProfilePVC>(profilePanel, profile => profile.TitleID = null).Forget();

    /// <summary>
    /// The argument is unused: both meters update their own counts, whichever items changed.
    /// </summary>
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
        // The event also reports areas that don't concern this player, and those cause no toast.
        if (didOurMissionExpire)
            toastController.TryPushToast(missionAreasUpdating);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Device.Console.RemoveActions(this);
        // Removing a handler that is no longer attached does nothing, so this may follow
        // ViewWillDisappear. It keeps the controllers' events from holding on to a destroyed
        // screen.
        Unsubscribe();
    }

    /// <summary>
    /// The inventory subscription is made before the first await, so it is in place when
    /// ViewDidAppear returns and a later ViewWillDisappear can remove it.
    /// </summary>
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
            // Checked inside the turn, because the wait for an earlier sequence may be long. If
            // appearance 1 is still showing popups when appearance 2 queues and the player leaves,
            // appearance 2 shows none.
            if (IsCurrent())
                await TryShowAllModals();
        });
        await FrameTask.NextFrame(DestroyToken);
        // The player may have left during the popups. An outdated run stops here and leaves
        // ReadyForAction to the current one.
        if (!IsCurrent())
            return;
        if (tutorialController.IsCompleted(requiredTutorialToShowMapTutorials))
            await map.ShowMapTutorialsIfNeeded();
        await map.DisplayChanges();
        ReadyForAction = true;

        // The number alone isn't enough: it stays the same when the screen is hidden and hasn't
        // appeared again, hence the visibility test.
        bool IsCurrent() => appearance == appearances && IsVisible;
    }

    private void Subscribe()
    {
        // Starting from a clean state keeps repeated appearances from attaching a handler twice.
        // This drops the inventory handler too, which BecomeReady attaches again.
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

    /// <summary>Progress towards the next level, from 0 to 1: 1 at the maximum level, 0 without a profile.</summary>
    private float GetLevelProgress(int level)
    {
        if (level < 1)
            return 0;
        var needed = playerController.GetExperienceToNextLevel(level);
        // The cast forces a fractional division: 150 of 600 points gives 0.25. When no further
        // experience is needed, the answer is 1 and a division by zero is avoided.
        return needed > 0 ? (float)playerController.LocalPlayerExp / needed : 1;
    }

    private void HideControlsFromNewPlayers()
    {
        // Runs on each appearance and sets both states, so the controls come back once the player
        // no longer matches as new.
        var isNew = matchmakingController.IsMatchingWithFTUE(out _);
        View!.JoinButton.SceneObject.SetActive(!isNew);
        if (View.GameobjectsToDisableForFTUE.Length == 0)
            log.Warn($"No objects are assigned to {nameof(View.GameobjectsToDisableForFTUE)}.");
        foreach (var part in View.GameobjectsToDisableForFTUE)
            part.SetActive(!isNew);
    }
}
