namespace Trailvex.Client.Events;

// Queries about the daily tasks, which have one reward each, and about the login rewards, which all belong to one task.
public partial class EventsController
{
    public static bool IsAnyDailyTaskCompleteButUnclaimed(GameEventDetail detail) =>
        detail.Tasks.Exists(task => task.TaskRewards is [var first, ..] && IsClaimable(first, task.Points));

    /// <summary>False when there is no daily-tasks event.</summary>
    public static async FrameTask<bool> IsAnyDailyTaskCompleteButUnclaimed() =>
        await Instance.GetDailyTaskGameEventAsync() is { } detail && IsAnyDailyTaskCompleteButUnclaimed(detail);

    public static bool IsAnyDailyTaskClaimed(GameEventDetail detail) => detail.Tasks.Exists(task => task.TaskRewards is [{ Claimed: true }, ..]);

    /// <summary>Every task is complete and claimed, but the event's own reward is not.</summary>
    public static bool IsDailyCompleteButRewardUnclaimed(GameEventDetail detail) =>
        detail.ScoreBasedRewards.Count > 0 && IsAllTasksForEventCompleteAndRewardClaimed(detail) && !IsEventCompletedAndRewardClaimed(detail);

    /// <summary>False when there is no daily-tasks event.</summary>
    public static async FrameTask<bool> IsDailyCompleteButRewardUnclaimed() =>
        await Instance.GetDailyTaskGameEventAsync() is { } detail && IsDailyCompleteButRewardUnclaimed(detail);

    /// <summary>The entry ids of the task's claimable rewards, in their order.</summary>
    public static List<string> GetClaimableDailyRewards(GameEventTaskDetail context) =>
        [.. context.TaskRewards.Where(reward => IsClaimable(reward, context.Points)).Select(reward => reward.RewardEntryId)];

    public static int GetClaimableDailyRewardsCount(GameEventTaskDetail context) => GetClaimableDailyRewards(context).Count;

    /// <summary>Of the event's first task; -1 when it has none.</summary>
    public static int GetClaimableDailyRewardsCount(GameEventDetail context) => context.Tasks is [var task, ..] ? GetClaimableDailyRewardsCount(task) : -1;

    /// <summary>Of the login-rewards event; empty when there is no such event or it has no task.</summary>
    public static async FrameTask<List<string>> GetClaimableDailyRewardsNoContextAsync() =>
        await Instance.GetDailyLoginRewardsEventAsync() is { Tasks: [var task, ..] } ? GetClaimableDailyRewards(task) : [];

    /// <summary>Of the login-rewards event; -1 when there is no such event or it has no task.</summary>
    public static async FrameTask<int> GetClaimableDailyRewardsCountNoContextAsync() =>
        await Instance.GetDailyLoginRewardsEventAsync() is { } detail ? GetClaimableDailyRewardsCount(detail) : -1;
}
