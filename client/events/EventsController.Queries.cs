namespace Trailvex.Client.Events;

// Queries for reached, claimed and claimable rewards. <c>tindex</c> selects one of a task's rewards, <c>rindex</c> one of an event's score rewards.
public partial class EventsController
{
    public static int GetPointsRequiredForTaskComplete(GameEventTaskDetail task, int tindex = 0) => task.TaskRewards[tindex].ScoreRequiredToClaim;

    public static bool IsTaskComplete(GameEventTaskDetail task, int tindex = 0) => IsTaskComplete(task, task.TaskRewards[tindex]);

    public static bool IsTaskComplete(GameEventTaskDetail task, GameEventScoreBasedRewardDetail reward) => task.Points >= reward.ScoreRequiredToClaim;

    public static bool IsTaskRewardClaimed(GameEventTaskDetail task, int tindex = 0) => task.TaskRewards[tindex].Claimed;

    public static bool IsTaskCompleteAndRewardClaimed(GameEventTaskDetail task, int tindex = 0) =>
        IsTaskComplete(task, tindex) && IsTaskRewardClaimed(task, tindex);

    /// <summary>From 0 to 1.</summary>
    public static float GetTaskCompletionRatio(GameEventTaskDetail task, int tindex = 0) =>
        IsTaskComplete(task, tindex) ? 1 : Math.Clamp((float)task.Points / GetPointsRequiredForTaskComplete(task, tindex), 0, 1);

    public static bool IsEventCompleted(GameEventDetail detail, int rindex = 0) => detail.Score >= detail.ScoreBasedRewards[rindex].ScoreRequiredToClaim;

    public static bool IsEventCollected(GameEventDetail detail, int rindex = 0) => detail.ScoreBasedRewards[rindex].Claimed;

    public static bool IsEventCompletedAndRewardClaimed(GameEventDetail detail, int rindex = 0) =>
        IsEventCompleted(detail, rindex) && IsEventCollected(detail, rindex);

    /// <summary>True for an event without tasks.</summary>
    public static bool IsAllTasksForEventCompleteAndRewardClaimed(GameEventDetail detail, int tindex = 0) =>
        detail.Tasks.TrueForAll(task => IsTaskCompleteAndRewardClaimed(task, tindex));

    public static bool IsEventAndAllTasksCompletedAndRewardClaimed(GameEventDetail detail, int rindex = 0, int tindex = 0) =>
        IsEventCompletedAndRewardClaimed(detail, rindex) && IsAllTasksForEventCompleteAndRewardClaimed(detail, tindex);

    /// <param name="points">The event's score for a score reward, the task's points for a task reward.</param>
    public static bool IsClaimable(GameEventScoreBasedRewardDetail reward, int points) => !reward.Claimed && points >= reward.ScoreRequiredToClaim;

    public static bool IsAnyScoreRewardClaimable(GameEventDetail detail) => detail.ScoreBasedRewards.Exists(reward => IsClaimable(reward, detail.Score));

    public static bool IsAnyTaskRewardClaimable(GameEventDetail detail) =>
        detail.Tasks.Exists(task => task.TaskRewards.Exists(reward => IsClaimable(reward, task.Points)));

    /// <summary>Only after the event's end. Without a player, a reward with a rank bound is not claimable.</summary>
    public static bool IsRankRewardClaimable(GameEventDetail detail, GameEventRankBasedRewardDetail rewardDetail, GameEventLeaderboardEntryDetail? player) =>
        IsEventFinished(detail)
        && !rewardDetail.Claimed
        && (!rewardDetail.HasMaximumRankingRequirement || player?.Rank <= rewardDetail.MaxRankingRequirement)
        && (!rewardDetail.HasMinimumRankingRequirement || player?.Rank >= rewardDetail.MinRankingRequirement);

    public static bool IsAnyRankRewardClaimable(GameEventDetail detail, GameEventLeaderboardEntryDetail? currentPlayer) =>
        detail.RankBasedRewards.Exists(reward => IsRankRewardClaimable(detail, reward, currentPlayer));

    /// <param name="currentPlayer">When null, the leaderboard is fetched if the answer depends on the player's rank.</param>
    public static async FrameTask<bool> IsAnyRewardClaimable(GameEventDetail detail, GameEventLeaderboardEntryDetail? currentPlayer = null) =>
        await IsAnyRewardKnownToBeClaimable(detail, currentPlayer) == true;

    /// <summary>Null when the answer depends on a leaderboard that can't be fetched.</summary>
    internal static async FrameTask<bool?> IsAnyRewardKnownToBeClaimable(GameEventDetail detail, GameEventLeaderboardEntryDetail? currentPlayer = null)
    {
        if (IsAnyScoreRewardClaimable(detail) || IsAnyTaskRewardClaimable(detail))
            return true;
        if (currentPlayer == null && IsEventFinished(detail) && detail.Content is { EnableTournamentModeWithLeaderboard: true } tournament)
        {
            if (await Instance.GetGameEventLeaderboard(tournament) is not { } leaderboard)
                return null;
            currentPlayer = FindLocalPlayer(leaderboard);
        }

        return currentPlayer != null && IsAnyRankRewardClaimable(detail, currentPlayer);
    }

    public static bool DailyEventHasAtLeastOneUnclaimedReward(GameEventDetail detail) => GetClaimableRewardsForGameEvent(detail).Any(reward => !reward.Claimed);

    /// <summary>The stored value, else the variable's starting value.</summary>
    /// <exception cref="InvalidCastException">The value is not a number.</exception>
    public static int GetVariableAsInt(GameEventDetail detail, GameEventVariableDefinition var) => ((INumericValue)detail.GetValue(var)!).AsInt();

    /// <summary>The reached rewards, claimed ones included. A score reward that requires nothing doesn't count as reached; a task reward does.</summary>
    private static IEnumerable<GameEventScoreBasedRewardDetail> GetClaimableRewardsForGameEvent(GameEventDetail detail) => detail.Tasks
        .SelectMany(task => task.TaskRewards.Where(reward => IsTaskComplete(task, reward)))
        .Concat(detail.ScoreBasedRewards.Where(reward => reward.ScoreRequiredToClaim > 0 && detail.Score >= reward.ScoreRequiredToClaim));
}
