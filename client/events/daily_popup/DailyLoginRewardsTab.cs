/*
 * Shows the login calendar in one of three layers: loading, ready or empty. Show starts with the
 * loading layer and runs Refresh, which reads the event and then its first task, searching again
 * for whichever is missing. Refresh ends in the ready layer with the days listed, or in the empty
 * one. The event and task read last stay in fields, and ShowGameEvents compares the current task
 * with the stored one to decide whether another Refresh is due. While the tab is showing, Update
 * keeps the buttons in step with a running claim.
 */
using System.Runtime.CompilerServices;
using Trailvex.Client.Services;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

/// <summary>The calendar of login rewards. Its event has one task: the points are the login days so far, the rewards are the calendar's days.</summary>
public partial class DailyLoginRewardsTab : DailyLoginTab
{
    private const string LogName = nameof(DailyLoginRewardsTab);
    /// <summary>
    /// Follows the name of the missing variable in the error messages of Refresh.
    /// </summary>
    private const string NotConfigured =
        "is null. The client has finished initializing before the server has properly configured the task. Ideally this should not happen.";

    /// <summary>
    /// Shared by the search for the event and the search for its task. The waits grow with the
    /// square of the counter: 0, 1, 4 and 9 times the base delay.
    /// </summary>
    private const int SearchTries = 4;

    private static readonly ILog log = LogManager.GetLogger(LogName);

    internal SceneObject claimedDisplayContainer = null!;
    internal SceneObject unclaimedDisplayContainer = null!;
    internal Button claimButton = null!;
    internal DailyRewardListHandler dailyRewardsListHandler = null!;
    internal ScrollView dailyRewardsScrollView = null!;
    internal CanvasGroup ready = null!;
    internal CanvasGroup loading = null!;
    internal CanvasGroup empty = null!;

    /// <summary>The login days after which the calendar is complete.</summary>
    internal int numDaysForMaxReward = 28;

    /// <summary>Makes the backend count a new day.</summary>
    internal GameEventExecuteCustomAction refreshDailyLoginRewardsCustomAction = null!;

    private GameEventDetail? rewardsEvent;
    private GameEventTaskDetail? task;

    /// <summary>The number of days that can be claimed.</summary>
    private int rewardCount;

    private static EventsController Events => EventsController.Instance;

    public override async FrameTask Show(DailyLoginPanelPV view)
    {
        LogOperation();
        // Comes first because it sets view and isShowing, which Update relies on.
        await base.Show(view);
        SetActiveCanvasGroup(loading);
        StartRefreshRoutine();
        await Refresh(false);
    }

    public override void Hide()
    {
        LogOperation();
        base.Hide();
        StopRefreshRoutineIfRunning();
        EmptyRewardsTab();
        // Update stops at its first check once the tab is hidden, so a cancel button that was
        // disabled during a claim would stay disabled without this. The view is null if the tab
        // was never shown.
        view?.cancelButton.Interactable = true;
    }

    /// <summary>Another day counts, or another calendar has begun.</summary>
    public override async FrameTask ShowGameEvents()
    {
        var current = (await GetEvent(ignoreCache: false))?.Tasks.FirstOrDefault();
        // Before the first successful Refresh the stored task is null, so any current task counts
        // as a change. Later a step from 4 to 5 points, or a new context, rebuilds the list. A
        // running claim is left alone, since a rebuild would replace the rows under it.
        if (!Claiming && current != null && (current.ContextId, current.Points) != (task?.ContextId, task?.Points))
            await Refresh(false);
    }

    /// <summary>Reads the event and builds the calendar from it.</summary>
    /// <param name="isDailyRefresh">Asks the backend to start a new day first.</param>
    public async FrameTask Refresh(bool isDailyRefresh)
    {
        log.InfoFormat("{0}.{1}: isDailyRefresh [{2}]", LogName, nameof(Refresh), isDailyRefresh);
        // Awaited before the event is read, so that the read comes after the backend's new day.
        if (isDailyRefresh)
            await refreshDailyLoginRewardsCustomAction.ExecuteAsync().WithToken(DestroyToken);
        // The ordinary read may be served from the cache; the slow search, which bypasses it, runs
        // only when that read finds nothing.
        rewardsEvent = await GetEvent(ignoreCache: false) ?? await TryGetDailyLoginRewardGameEventDetailAsync();
        if (rewardsEvent == null)
        {
            log.Error($"{LogName}.{nameof(Refresh)}: rewardsEvent {NotConfigured}");
            SetActiveCanvasGroup(empty);
            return;
        }

        // Has to run before the calls below, because it may replace rewardsEvent with a newer
        // copy, and they need the event that belongs to this task.
        task = await GetRewardEventTask();
        if (task == null)
        {
            log.Error($"{LogName}.{nameof(Refresh)}:  task {NotConfigured}");
            SetActiveCanvasGroup(empty);
            return;
        }

        SetActiveCanvasGroup(ready);
        UpdateRewardCount(rewardsEvent);
        ResolveButtonState(task);
        ClientAnalyticsController.Instance.ConsecutiveDailyLogin(task.Points);
        ShowRewardsList(rewardsEvent, task);
        log.Info($"{LogName}.{nameof(Refresh)}: Finished Refresh");
    }

    protected override void Update()
    {
        if (!isShowing)
            return;
        // Polled each frame, so code that starts or ends a claim or changes rewardCount need not
        // touch the buttons.
        SetInteractable(claimButton, !Claiming && rewardCount > 0);
        SetInteractable(view.cancelButton, !Claiming);

        static void SetInteractable(Button button, bool interactable)
        {
            // Writes only on a change, so the setter does not run every frame.
            if (button.Interactable != interactable)
                button.Interactable = interactable;
        }
    }

    /// <summary>
    /// The compiler fills in the caller's name, so a call from Hide logs
    /// "DailyLoginRewardsTab.Hide". Call it without an argument.
    /// </summary>
    private static void LogOperation([CallerMemberName] string operation = "") => log.Info($"{LogName}.{operation}");

    private FrameTask<GameEventDetail?> GetEvent(bool ignoreCache) => Events.GetDailyLoginRewardsEventAsync(ignoreCache).WithToken(DestroyToken);

    private async FrameTask<GameEventDetail?> TryGetDailyLoginRewardGameEventDetailAsync()
    {
        const string name = $"{LogName}.{nameof(TryGetDailyLoginRewardGameEventDetailAsync)}";
        log.Info($"{name}: Searching for event");
        for (var attempt = 0; attempt < SearchTries; attempt++)
        {
            if (await GetEvent(ignoreCache: true) is { } found)
                return found;
            log.Warn($"{name}: Event was still not found.. waiting.");
            // The waits are 0, 3000, 12000 and 27000, so the second try follows at once and later
            // ones give the server more time.
            await FrameTask.Delay(attempt * attempt * 3000, token: DestroyToken);
        }

        log.Error($"{name}: Event was not found");
        return null;
    }

    private async FrameTask<GameEventTaskDetail?> GetRewardEventTask()
    {
        const string name = $"{LogName}.{nameof(GetRewardEventTask)}";
        if (rewardsEvent == null)
        {
            log.Error($"{name}: Event not found");
            return null;
        }

        var found = rewardsEvent.Tasks.FirstOrDefault();
        // Skipped when the event already has a task.
        for (var retry = 0; found == null && retry < SearchTries; retry++)
        {
            await FrameTask.Delay(retry * retry * 1000, token: DestroyToken);
            // A failed read keeps the event already held, so rewardsEvent does not fall back to
            // null here.
            rewardsEvent = await GetEvent(ignoreCache: true) ?? rewardsEvent;
            found = rewardsEvent?.Tasks.FirstOrDefault();
        }

        if (found == null)
            log.Error($"{name}: Task was not found");
        else
            log.Info($"{name}: Returned task {found.Name}");
        return found;
    }

    private void SetActiveCanvasGroup(CanvasGroup active)
    {
        // The hidden layers must also stop blocking raycasts, or a transparent one on top would
        // swallow the taps meant for the visible one.
        foreach (var group in (CanvasGroup[])[ready, loading, empty])
            (group.Alpha, group.BlocksRaycasts) = group == active ? (1, true) : (0, false);
    }

    private void ResolveButtonState(GameEventTaskDetail t)
    {
        LogOperation();
        // Both conditions are needed. At 28 points with a day still to claim the button stays, and
        // at 12 points with nothing to claim the calendar is not finished yet.
        var isComplete = EventsController.GetClaimableDailyRewardsCount(t) == 0 && t.Points >= numDaysForMaxReward;
        claimedDisplayContainer.SetActive(isComplete);
        unclaimedDisplayContainer.SetActive(!isComplete);
    }

    private void ShowRewardsList(GameEventDetail eventDetail, GameEventTaskDetail taskDetail)
    {
        EmptyRewardsTab();
        // Goes from the last day to the first because the handler spawns at the top, which leaves
        // day 1 at the head of the grid.
        foreach (var reward in taskDetail.TaskRewards.OrderByDescending(reward => reward.ScoreRequiredToClaim))
            dailyRewardsListHandler.CreateOrUpdateFromPool(this, reward, eventDetail, taskDetail);
        // Sorted here so that the search below does not depend on the order in which the handler
        // keeps its entries.
        var days = dailyRewardsListHandler.GetAllDailyRewardItems().OrderBy(day => day.DayNumber).ToList();
        // With days 3 and 4 claimable, day 3 is centred. If no day is claimable or claimed, the
        // scroll position is left as it is.
        if ((days.Find(day => day.IsClaimable) ?? days.Find(day => day.IsClaimed)) is { } centred)
            ScrollRectUtility.CenterInScrollView(centred.Transform, dailyRewardsScrollView);
    }

    private void EmptyRewardsTab()
    {
        LogOperation();
        dailyRewardsListHandler.DespawnAll();
    }
}
