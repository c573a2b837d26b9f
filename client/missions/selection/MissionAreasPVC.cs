/*
 * Fills the mission screen with cards and keeps them in step with the shared
 * missionAreasController. LoadRequirements decides whether the screen must wait for a schedule;
 * ViewWillAppear then draws it and subscribes to its events. An expiry puts up a loading overlay,
 * and the following update removes it and redraws. Tab and filter changes redraw from the schedule
 * already held. Selecting a card stores its area and opens the lobby, or opens the tap tutorial.
 * Disappearing ends the subscriptions and clears both cards and overlay.
 */
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Screens;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

/// <summary>Lets the player pick the mission area of the next run, and follows the schedule while it is shown.</summary>
public class MissionAreasPVC : KelvadiPVCBehaviour<MissionAreasPV>
{
    internal ToastPanelTypeAssetReference missionAreasUpdating = new(MissionPanels.MissionsChangingToast);
    internal PanelTypeAssetReference lobbyPanel = new(MatchmakingPanels.Lobby);
    internal PanelTypeAssetReference loadingPanel = new(BootPanels.Loading);
    internal PanelTypeAssetReference tapTutorialPanel = new(TutorialPanels.TapThrough);

    private readonly SinglePush choicePush = new();
    private TurnOffWifiPrompt turnOffWifiPrompt = null!;
    private MissionAreaTab currentTab;

    /// <summary>The push of the loading overlay during a refresh; null while this screen has no overlay to remove.</summary>
    private Task? loadingPush;

    /// <summary>
    /// Needs a view; Unsubscribe goes through View itself because it can also run without one.
    /// </summary>
    private MissionAreasListHandler Cards => View!.MissionAreasListHandler;

    /// <summary>The screen waits for the schedule only when none is known, or when the known one has expired.</summary>
    public override List<Task>? LoadRequirements()
    {
        // One expired entry is enough to wait. With a refresh time of 12:00, opening at 11:59
        // shows the known schedule at once, and opening at 12:01 waits for a new one.
        if (missionAreasController.ActiveMissionAreas is not { } known || known.Exists(entry => entry.NextRefreshTimeUtc < Time.UtcNow))
            return [missionAreasController.ListCurrentMissionAreas().AsTask()];
        // The known schedule is still valid, so it is shown now and renewed in the background.
        RenewSchedule(known).Forget();
        return null;
    }

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        // Asks again if the controller still has no schedule at this point, for example because
        // none was requested or the earlier request brought none.
        if (missionAreasController.ActiveMissionAreas == null)
            await missionAreasController.ListCurrentMissionAreas();
        ShowSchedule();
        // Removing the handlers first keeps a repeated appearance from subscribing twice, which
        // would handle each selection and update twice.
        Unsubscribe();
        Cards.missionAreaSelected += OnMissionAreaSelected;
        missionAreasController.MissionAreasExpired += OnMissionAreasExpired;
        missionAreasController.MissionAreasUpdated += OnMissionAreasUpdated;
        DoPopups().Forget();
    }

    public override void ViewDidDisappear()
    {
        base.ViewDidDisappear();
        Cards.DespawnAll();
        Unsubscribe();
        // With the subscriptions gone, no update can remove the overlay any more, so it has to go
        // here.
        RemoveLoadingOverlay().Forget();
    }

    public void SetTab(MissionAreaTab tab)
    {
        currentTab = tab;
        ShowSchedule();
    }

    public void OnFilterChanged() => ShowSchedule();

    /// <summary>
    /// A card with isTapFtue leads to the tutorial and leaves the selected area as it was. The
    /// other cards need a Context with a mission area.
    /// </summary>
    public void OnMissionAreaSelected(MissionAreaListItem item) =>
        choicePush.Start(() => item.isTapFtue ? pvcHelper.PushCritical(tapTutorialPanel) : OpenLobbyFor(item.Context!.MissionArea!));

    public void OnMissionAreasExpired(List<MissionAreaScheduleEntry> missionAreas, bool didOurMissionExpire)
    {
        toastController.TryPushToast(missionAreasUpdating);
        // A second expiry before the update keeps the overlay that is already being pushed.
        // Another push would replace the stored task, and only one overlay would be removed later.
        loadingPush ??= pvcHelper.PushLoading(loadingPanel);
    }

    public void OnMissionAreasUpdated(List<MissionAreaScheduleEntry> missionAreas, bool didOurMissionExpire) =>
        HandleMissionAreasUpdate(missionAreas, didOurMissionExpire).Forget();

    public async FrameTask HandleMissionAreasUpdate(List<MissionAreaScheduleEntry> missionAreas, bool didOurMissionExpire)
    {
        await RemoveLoadingOverlay();
        // The view may have gone while the overlay was being removed.
        if (View != null)
            SetupMissionAreasAsSortedList(missionAreas, didOurMissionExpire);
    }

    /// <summary>The scheduled areas of the tab by level, then its first-time areas.</summary>
    public void SetupMissionAreasAsSortedList(List<MissionAreaScheduleEntry>? missionAreas, bool didOurMissionExpire = false)
    {
        // The old cards go first, because the loop below adds one for each entry and would
        // otherwise leave the previous tab's cards in place.
        Cards.DespawnAll();
        // First-time areas in the schedule are left out because they are added from the game data
        // below and would appear twice. Scheduled levels 7 and 3 with one first-time area give 3,
        // 7, first-time. A null schedule counts as empty.
        var scheduled = (missionAreas ?? [])
            .Where(entry => entry.MissionArea is { } area and not FTUEMissionArea && area.Tab == currentTab)
            .OrderBy(entry => entry.MissionArea!.RequiredPlayerLevel);
        // These areas have no schedule of their own, so they get the latest possible refresh time
        // and don't count as expired.
        var firstTime = gameDataController.GetAllOfType<FTUEMissionArea>()
            .Where(area => area.Enabled && area.Tab == currentTab)
            .OrderBy(area => area.FTUEMissionsOrder)
            .Select(area => new MissionAreaScheduleEntry { MissionArea = area, NextRefreshTimeUtc = DateTimeOffset.MaxValue });
        List<MissionAreaScheduleEntry> entries = [.. scheduled, .. firstTime];
        // The filter applies to the Mission tab only; other tabs show all their entries. It runs
        // before the count, so the label also appears when the filter removes everything.
        if (currentTab == MissionAreaTab.Mission)
            entries = [.. View!.filterView.ApplyFilters(entries).Cast<MissionAreaScheduleEntry>()];

        View!.noResultsLabel.SetActive(entries.Count == 0);
        var current = missionAreasController.CurrentMissionArea;
        foreach (var entry in entries)
            Cards.CreateOrUpdateFromPool(entry, entry.MissionArea == current);
    }

    protected override void Awake()
    {
        base.Awake();
        turnOffWifiPrompt = new(SceneObject);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Unsubscribe();
    }

    private async FrameTask RenewSchedule(List<MissionAreaScheduleEntry> known)
    {
        await missionAreasController.ListCurrentMissionAreas();
        // The player may have left during the request, and cards must not be rebuilt on a screen
        // that is neither appearing nor shown.
        var isShown = View != null && State is PanelViewControllerState.Appearing or PanelViewControllerState.Appeared;
        // The schedules are compared by their JSON text, so an unchanged schedule in new objects
        // doesn't rebuild the cards.
        if (isShown && BaseJsonObject.ToJson(missionAreasController.ActiveMissionAreas) != BaseJsonObject.ToJson(known))
            ShowSchedule();
    }

    private void ShowSchedule() => SetupMissionAreasAsSortedList(missionAreasController.ActiveMissionAreas);

    private Task OpenLobbyFor(MissionArea area)
    {
        // The choice is stored before the lobby is pushed, so the lobby can find it from the
        // start.
        playerCustomDataController.SelectedMissionArea = area;
        // Passing each existing card back in updates it in place, which moves the selection mark
        // without rebuilding the list.
        foreach (var card in Cards.AllEntries.Cast<MissionAreaListItem>())
            Cards.CreateOrUpdateFromPool(card.Context!, card.Context!.MissionArea == area, card);
        return pvcHelper.PushMain(lobbyPanel);
    }

    /// <summary>Waits for the overlay's push first: the new schedule may arrive before the overlay is visible.</summary>
    private async FrameTask RemoveLoadingOverlay()
    {
        if (loadingPush is not { } push)
            return;
        // Cleared before the first wait, so a second call in the meantime returns at once and
        // doesn't pop twice, while a new expiry can push an overlay of its own.
        loadingPush = null;
        await push;
        if (await pvcHelper.GetLoadingPVC<LoadingPVC>(loadingPanel) is { } overlay)
            await pvcHelper.PopLoading(overlay);
    }

    private async FrameTask DoPopups()
    {
        // Waits one frame, and the token ends the wait if this object is destroyed first.
        await FrameTask.NextFrame(DestroyToken);
        await turnOffWifiPrompt.CheckAndPushTurnOffWifi();
    }

    private void Unsubscribe()
    {
        // Can be called at any time: removing a handler that isn't attached does nothing, and a
        // missing view is skipped.
        View?.MissionAreasListHandler.missionAreaSelected -= OnMissionAreaSelected;
        missionAreasController.MissionAreasExpired -= OnMissionAreasExpired;
        missionAreasController.MissionAreasUpdated -= OnMissionAreasUpdated;
    }
}
