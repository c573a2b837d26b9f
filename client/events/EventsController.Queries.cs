using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

// What the screens ask about an event.
public partial class EventsController
{
    [Authored] private GameEventGameDataAssetReference dailyLoginRewardsGameEvent = null!;

    /// <inheritdoc cref="GetDailyTaskGameEventAsync"/>
    public FrameTask<GameEventDetail?> GetDailyLoginRewardsEventAsync(bool ignoreCache = false) =>
        GetSpecificEventByRef(dailyLoginRewardsGameEvent, ignoreCache);

    /// <summary>The first event that players are to know of.</summary>
    public GameEventDetail? GetSuggestedGameEvent() =>
        CurrentEvents?.Find(detail => detail.Content?.ShouldDisplayOnEventsList(BootstrapperController.Instance.CurrentEnvironment) == true);

    /// <summary>Whether a score or a task has a reward that the player has reached and not taken.</summary>
    public static bool IsAnyRewardClaimable(GameEventDetail detail) =>
        detail.ScoreBasedRewards.Exists(reward => IsClaimable(reward, detail.Score))
        || detail.Tasks.Exists(task => task.TaskRewards.Exists(reward => IsClaimable(reward, task.Points)));

    public static bool IsAnyDailyTaskCompleteButUnclaimed(GameEventDetail detail) =>
        detail.Tasks.Exists(task => task.TaskRewards is [var first, ..] && IsClaimable(first, task.Points));

    /// <summary>Every task is done and paid for, but not the whole day.</summary>
    public static bool IsDailyCompleteButRewardUnclaimed(GameEventDetail detail) =>
        detail.Tasks.TrueForAll(task => task.TaskRewards is [{ Claimed: true } first, ..] && task.Points >= first.ScoreRequiredToClaim)
        && detail.ScoreBasedRewards is [var whole, ..]
        && !(whole.Claimed && detail.Score >= whole.ScoreRequiredToClaim);

    /// <summary>Of the event's first task; -1 when it has none.</summary>
    public static int GetClaimableDailyRewardsCount(GameEventDetail detail) =>
        detail.Tasks is [var task, ..] ? task.TaskRewards.Count(reward => IsClaimable(reward, task.Points)) : -1;

    public static bool IsEventFinished(GameEventDetail detail) => detail.EndTimeUtc <= Time.UtcNow;

    /// <summary>Until it disappears with all rewards that were not taken.</summary>
    public static TimeSpan GetTimeUntilEndOfEventAsTimeSpan(GameEventDetail? detail) =>
        detail?.DisappearTimeUtc - Time.UtcNow is { } left && left > TimeSpan.Zero ? left : TimeSpan.Zero;

    public static string FormatTimeRemaining(DateTimeOffset endTime)
    {
        var left = endTime - Time.UtcNow;
        if (left.Days >= 1)
            return $"{left.Days}d {left.Hours}h";
        return left.Hours >= 1 ? $"{left.Hours}h" : $"{left.Minutes}m";
    }

    private static bool IsClaimable(GameEventScoreBasedRewardDetail reward, int points) => !reward.Claimed && points >= reward.ScoreRequiredToClaim;
}
