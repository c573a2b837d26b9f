using Trailvex.Client.Events;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

// Daily task progress: a snapshot taken when the battle screen appears is compared with the state after the run.
public partial class ActiveRunBattlePVC
{
    private const int TasksShown = 3;

    private static List<TaskBeforeRun>? cachedGameEventTaskDetails;

    private readonly PanelTypeAssetReference runSummaryPanel = new(RunScreenPanels.RunSummary);

    /// <summary>The daily tasks whose progress changed, kept until they are passed to the summary.</summary>
    private readonly List<DailyTaskUpdateDetails> list = [];

    private GameEventDetail? dailyEventDetails;

    /// <summary>Passes the daily tasks whose progress changed during the run to the summary screen.</summary>
    public async FrameTask CheckAndUpdateTaskDetails()
    {
        dailyEventDetails = await EventsController.Instance.GetDailyTaskGameEventAsync();
        if (!TaskDetailsHaveChanged())
            return;
        if (await PVCHelper.Instance.GetMainPVC<RunSummaryPVC>(runSummaryPanel) is { } summary)
            summary.DailyTaskUpdateDetails = GetChangesInTaskDetailsAndClear();
    }

    /// <summary>Leaves out tasks that were replaced during the run, as at the end of their day.</summary>
    public bool TaskDetailsHaveChanged()
    {
        var before = list.Count;
        foreach (var (task, now) in (cachedGameEventTaskDetails ?? []).Zip(dailyEventDetails?.Tasks ?? []).Take(TasksShown))
            if (task.Id == now.ContextId && task.Points < task.PointsNeeded && task.Points != now.Points && now.TaskRewards is [{ Claimed: false }, ..])
                list.Add(new(task.Name, task.Points, now.Points, task.PointsNeeded));
        return list.Count > before;
    }

    public List<DailyTaskUpdateDetails> GetChangesInTaskDetailsAndClear()
    {
        List<DailyTaskUpdateDetails> changes = [.. list];
        list.Clear();
        cachedGameEventTaskDetails = null;
        return changes;
    }

    /// <summary>Copies the tasks' values, because the event's records may be updated in place.</summary>
    private void CacheTaskDetails() => cachedGameEventTaskDetails =
        [
            .. (dailyEventDetails?.Tasks ?? []).Select(task =>
                new TaskBeforeRun(task.ContextId, task.Name, task.Points, task.TaskRewards.FirstOrDefault()?.ScoreRequiredToClaim ?? 0)),
        ];

    private sealed record TaskBeforeRun(string Id, string? Name, int Points, int PointsNeeded);
}
