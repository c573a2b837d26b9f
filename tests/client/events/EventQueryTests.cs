/*
 * Checks the static queries of EventsController on hand-built event details, without a panel or a
 * backend call. Each test fills in only the fields its query reads and compares the plain result.
 * The test host is there for Time.UtcNow, from which the deadlines are built; the labels match to
 * the minute only if that clock stands still within a test.
 */
using static Trailvex.Client.Events.EventsController;

namespace Trailvex.Client.Tests;

public sealed class EventQueryTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    /// <summary>
    /// 49 * 60 + 5 minutes are 2 days, 1 hour and 5 minutes. The rough label drops the minutes once
    /// there is a full hour. For a time already past it turns negative, while the other two stop at
    /// zero.
    /// </summary>
    [Theory]
    [InlineData(49 * 60 + 5, "2d 1h", "49h 5m", "2d 1h 5m")]
    [InlineData(200, "3h", "3h 20m", "0d 3h 20m")]
    [InlineData(45, "45m", "0h 45m", "0d 0h 45m")]
    [InlineData(-5, "-5m", "0h 0m", "0S")]
    public void The_time_left_has_three_labels(int minutes, string rough, string inHours, string inDays)
    {
        var detail = new GameEventDetail { DisappearTimeUtc = Time.UtcNow.AddMinutes(minutes) };

        Assert.Equal(rough, FormatTimeRemaining(detail.DisappearTimeUtc));
        Assert.Equal((inHours, inDays), (GetTimeUntilEndOfEventAsStringLabel(detail), GetTimeUntilEndOfEventAsStringLabelWithDays(detail)));
    }

    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(1, 1, 1)]
    [InlineData(2, 2, 0)]
    [InlineData(3, 3, 0)]
    public void Tiers_are_counted_from_the_first_unclaimed_and_the_last_claimable(int claimed, int tier, int highestClaimable)
    {
        // The rewards need 50, 100 and 150 points, so a score of 120 reaches the first two. With
        // one claimed, the first unclaimed and the last claimable are both index 1. With three
        // claimed the tier is 3, one past the last index, and 0 stands for nothing claimable.
        var detail = new GameEventDetail
        {
            Score = 120,
            ScoreBasedRewards = [.. Enumerable.Range(1, 3).Select(number => Reward(50 * number, isClaimed: number <= claimed))],
        };

        Assert.Equal((tier, highestClaimable), (GetEventScoreTier(detail), GetHighestClaimableEventScoreTier(detail)));
    }

    /// <summary>
    /// 30 of 40 points give 0.75, 50 of 40 are capped at 1, and a requirement of zero gives 1
    /// instead of a division by zero.
    /// </summary>
    [Theory]
    [InlineData(30, 40, 0.75f)]
    [InlineData(50, 40, 1)]
    [InlineData(0, 0, 1)]
    public void A_task_is_at_most_complete(int points, int required, float ratio) =>
        Assert.Equal(ratio, GetTaskCompletionRatio(new() { Points = points, TaskRewards = [Reward(required)] }));

    [Fact]
    public void A_requirement_of_zero_counts_as_earned_for_tasks_only()
    {
        Assert.False(DailyEventHasAtLeastOneUnclaimedReward(new() { ScoreBasedRewards = [Reward(0)] }));
        Assert.True(DailyEventHasAtLeastOneUnclaimedReward(new() { Tasks = [new() { TaskRewards = [Reward(0)] }] }));
    }

    [Theory]
    [InlineData(3, false)]
    [InlineData(4, true)]
    [InlineData(10, true)]
    [InlineData(11, false)]
    [InlineData(null, false)]
    public void A_rank_reward_needs_a_rank_within_its_bounds(int? rank, bool isClaimable)
    {
        var reward = new GameEventRankBasedRewardDetail
        {
            HasMinimumRankingRequirement = true,
            MinRankingRequirement = 4,
            HasMaximumRankingRequirement = true,
            MaxRankingRequirement = 10,
        };

        // An end time equal to now already counts as ended. Both bounds are inclusive, and a null
        // entry, a player without a rank, can claim nothing.
        Assert.Equal(isClaimable, IsRankRewardClaimable(new() { EndTimeUtc = Time.UtcNow }, reward, rank == null ? null : new() { Rank = rank.Value }));
    }

    private static GameEventScoreBasedRewardDetail Reward(int required, bool isClaimed = false) =>
        new() { ScoreRequiredToClaim = required, Claimed = isClaimed };
}
