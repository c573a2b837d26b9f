/*
 * Keeps the state of a mission card: its area, whether the player's level locks it, how far its
 * content is downloaded, and whether it is selected. Setting Context moves the download listener
 * from the old area to the new one and redraws in between. Changes of lock and progress both end
 * in UpdateLockState, which sets the overlays. A tap goes through OnSelected, which passes the
 * card to its list or shows a toast with the reason why not.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

/// <summary>The card of one mission area. It can be chosen once the player has the level for it and its content is downloaded.</summary>
public partial class MissionAreaListItem : ListItem
{
    private const string MissionLockedUntilString = "Mission is locked until you get to level";
    private const string LockedPrefixText = "Unlocks at Lv.";

    internal Label lockedUntilLevelText = null!;
    internal Label percentDownloadedText = null!;
    internal Button selectButton = null!;
    internal SceneObject lockedOverlay = null!;
    internal SceneObject disabledOverlay = null!;
    internal ToastPanelTypeAssetReference genericToast = new(WidgetPanels.ErrorToast);

    /// <summary>The card opens the tap-through tutorial instead of a lobby.</summary>
    internal bool isTapFtue;

    private Outline selectedOutline = null!;
    /// <summary>
    /// Kept from the last UpdateLockState that wrote the unlock text, so the toast names the same
    /// level as the card.
    /// </summary>
    private int lockedUntilLevel;
    private ProgressValue downloadProgress = ProgressValue.Completed;

    public MissionAreaScheduleEntry? Context
    {
        get;
        set
        {
            // Has to come before the assignment: it finds the path through Area, which reads
            // Context. Afterwards it would address the new area and leave the old listener in
            // place.
            RemoveMissionAreaContentLoadProgressDataStoreListener();
            field = value;
            UpdateDisplayFromContext();
            AddMissionAreaContentLoadProgressDataStoreListener();
        }
    }

    public bool Selected { get; private set; }

    public bool Locked
    {
        get;
        set
        {
            // There is no check for an equal value, because a reused card can stay locked while
            // its area, and with it the unlock level, has changed.
            field = value;
            UpdateLockState();
        }
    }

    private MissionArea? Area => Context?.MissionArea;

    public void Lock() => Locked = true;
    public void Unlock() => Locked = false;

    public void SetSelected(bool selected)
    {
        // An unchanged value returns here, so the motion isn't started again.
        if (Selected == selected)
            return;
        selectedOutline.Enabled = Selected = selected;
        Motion.Choose(Transform, selected);
    }

    public void OnSelected()
    {
        // A card that finds no MissionAreasListHandler ignores the tap.
        if (!TryGetListHandler(out MissionAreasListHandler? list))
            return;
        // The lock is tested first, so a locked card that is still downloading names the missing
        // level.
        if (Locked)
            OutOfLevelToast();
        else if (downloadProgress.IsCompleted)
            list.OnMissionAreaSelected(this);
        else
            DownloadStillInProgressToast();
    }

    public void OutOfLevelToast() => ShowItemSelectionErrorToastAsync($"{MissionLockedUntilString} {lockedUntilLevel}").Forget();

    public void DownloadStillInProgressToast() => ShowItemSelectionErrorToastAsync("Downloading extra content for this mission.").Forget();

    public async FrameTask ShowItemSelectionErrorToastAsync(string playerFacingMessage)
    {
        var toast = await genericToast.LoadCached();
        var controller = await PVCHelper.Instance.GetToastPVC<GenericErrorToastPVC>(toast);
        // Set before the push, so that the toast comes up with its message.
        controller!.PlayerFacingMessage = playerFacingMessage;
        ToastController.Instance.TryPushToast(toast);
    }

    public void OnMissionAreaContentLoadProgressChanged(ProgressValue progress)
    {
        downloadProgress = progress;
        UpdateLockState();
    }

    /// <summary>An area without a download progress in the data store counts as downloaded.</summary>
    public void AddMissionAreaContentLoadProgressDataStoreListener()
    {
        if (Area is not { } area)
            return;
        var path = DataPaths.GetMissionAreaAddressablesLoadingProgressPath(area);
        DataStore.AddListener<ProgressValue>(path, OnMissionAreaContentLoadProgressChanged);
        // Applies the current value directly, so the card is right even if no further change
        // arrives.
        OnMissionAreaContentLoadProgressChanged(DataStore.GetOrDefault(path, ProgressValue.Completed));
    }

    public void RemoveMissionAreaContentLoadProgressDataStoreListener()
    {
        // Path and method must be the same as in the registration for the listener to be found.
        if (Area is { } area)
            DataStore.RemoveListener<ProgressValue>(DataPaths.GetMissionAreaAddressablesLoadingProgressPath(area), OnMissionAreaContentLoadProgressChanged);
        // Progress goes back to completed, so the old area's download can't hold up the next one.
        // It also lets the Context setter write the unlock text before the new progress is read.
        OnMissionAreaContentLoadProgressChanged(ProgressValue.Completed);
    }

    public override void OnPoolableDespawn()
    {
        base.OnPoolableDespawn();
        // A card waiting in the pool would otherwise go on reacting to the progress of its last
        // area.
        RemoveMissionAreaContentLoadProgressDataStoreListener();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        RemoveMissionAreaContentLoadProgressDataStoreListener();
    }

    private void UpdateLockState()
    {
        lockedOverlay.SetActive(Locked);
        // The lock takes precedence, so at most one overlay is active.
        disabledOverlay.SetActive(!Locked && !downloadProgress.IsCompleted);
        // The unlock text is written only with completed progress. That holds while Context is
        // being set, so a locked card has its text before a running download is reported.
        if (Locked && downloadProgress.IsCompleted && Area is { } area)
        {
            lockedUntilLevel = (int)area.RequiredPlayerLevel;
            (lockedUntilLevelText.Text, titleText.Text) = ($"{LockedPrefixText} {lockedUntilLevel}", area.Title);
        }
        else
        {
            percentDownloadedText.Text = $"{downloadProgress.AsPercent}%";
        }
    }
}
