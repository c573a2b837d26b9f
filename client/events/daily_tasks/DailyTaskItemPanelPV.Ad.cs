using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Services;
using Trailvex.Client.Store;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

// New tasks in exchange for a rewarded ad.
public partial class DailyTaskItemPanelPV
{
    internal SceneObject loadingSpinner = null!;
    internal Button adButton = null!;

    /// <summary>Locked during the ad: the backend exchanges no tasks once one of them is claimed.</summary>
    internal CanvasGroup taskRows = null!;

    internal AdUnit refreshTasksAdUnit = null!;
    internal GameEventExecuteCustomAction refreshDailyTasksInvoker = null!;
    internal SoundEvent changeTasksSoundEvent = null!;

    /// <summary>After a watched ad the screen shows the cached tasks, also when the backend has refused to exchange them.</summary>
    public async FrameTask OnShowAdButton()
    {
        adButton.Interactable = taskRows.Interactable = false;
        loadingSpinner.SetActive(true);
        try
        {
            if (!await refreshTasksAdUnit.TryShow())
                return;
            ClientAnalyticsController.Instance.RewardedAdRefreshTasksEvent();
            log.Info($"Rewarded Ad unit {refreshTasksAdUnit.androidId} successfully viewed.");
            PlayerController.Instance.RefreshLocalPlayerInventory().Forget(); // the ad has paid a coin
            await refreshDailyTasksInvoker.InternalExecuteAsync();
            await InitializeDisplayState(0);
        }
        finally
        {
            loadingSpinner.SetActive(false);
            adButton.Interactable = taskRows.Interactable = true;
        }
    }

    public async FrameTask ChangeTasks()
    {
        WWiseHelper.PostEventWithoutCallback(changeTasksSoundEvent);
        await FrameTask.NextFrame();
    }

    public static FrameTask OnTasksRefreshed()
    {
        log.Info("Tasks successfully refreshed.");
        return FrameTask.CompletedTask;
    }

    /// <summary>Shows an error toast, since the player has watched a whole ad for nothing.</summary>
    private static void OnTasksNotRefreshed(Exception error) =>
        EventsController.Instance.PushGenericErrorToast(error as RequestErrorException, "The tasks couldn't be changed.");
}
