/*
 * Drives EventsController through a backend that counts, holds or refuses requests. Tests load
 * events into the cache, claim or finish a run, and then compare the cached state with the number
 * of requests sent. The stage's record stands for the backend's side: changing it and asking again
 * with ignoreCache, or after the cache has aged, shows how a fresh answer is merged with what the
 * controller already knows.
 */
using Trailvex.Client.Events;
using Trailvex.Client.Run;

namespace Trailvex.Client.Tests;

/// <summary>How claims and runs update the events cache. The player has 300 points, enough for two tiers.</summary>
public sealed class EventClaimTests : IDisposable
{
    private readonly LiveEventStage stage = new(score: 300);

    private static EventsController Events => EventsController.Instance;

    private static IEnumerable<bool> CachedClaims => Events.CurrentEvents![0].ScoreBasedRewards.Select(reward => reward.Claimed);

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Claiming_all_collects_the_reached_tiers_once()
    {
        var total = stage.Host.Run(Events.ClaimAllClaimableScoreBasedEventRewards("tide"))!;
        Assert.Equal([250, 100], total.CurrencyRewards!.Select(reward => reward.Quantity));
        Assert.Equal([true, true, false], CachedClaims);

        // A known event with nothing left to claim gives an empty total, while an unknown one
        // gives null. Neither sends a request, so the count stays at the two from the first call.
        Assert.Equal(0, stage.Host.Run(Events.ClaimAllClaimableScoreBasedEventRewards("tide"))!.RewardsCount);
        Assert.Null(stage.Host.Run(Events.ClaimAllClaimableScoreBasedEventRewards("unknown")));
        Assert.Equal(2, stage.Backend.CountOf(LiveEventStage.Claim));
    }

    [Fact]
    public void Claiming_all_goes_on_after_a_refusal()
    {
        stage.Backend.Refuse(LiveEventStage.Claim, PlayFabErrorCode.InvalidParams, "Not today.");

        Assert.Null(stage.Host.Run(Events.ClaimAllClaimableScoreBasedEventRewards("tide")));
        // The refusal shows up on the screen only after some frames.
        stage.World.Settle();

        // The second tier is still asked for after the first is refused; null is returned because
        // neither brought a reward.
        Assert.Equal(2, stage.Backend.CountOf(LiveEventStage.Claim));
        Assert.Equal([false, false, false], CachedClaims);
        Assert.Contains("Not today.", stage.Host.Texts());
    }

    [Fact]
    public void A_reward_is_asked_for_once_also_while_its_claim_is_under_way()
    {
        // The events are loaded before the hold, since this request would otherwise wait for an
        // answer too.
        stage.Host.Run(Events.GetGameEvents());
        var entry = stage.Record.ScoreBasedRewards[0].RewardEntryId;
        var answer = new TaskCompletionSource();
        stage.Backend.Hold = answer.Task;
        // Both calls start while the backend holds its answer, so the second must be turned away
        // by the claim under way and not by a finished one.
        var (first, second) = (Events.ClaimGameEventRewards("tide", entry), Events.ClaimGameEventRewards("tide", entry));

        answer.SetResult();

        Assert.NotNull(stage.Host.Run(first));
        Assert.Null(stage.Host.Run(second));
        // By now the claim is done, and the cached state turns the third call away.
        Assert.Null(stage.Host.Run(Events.ClaimGameEventRewards("tide", entry)));
        Assert.Equal(1, stage.Backend.CountOf(LiveEventStage.Claim));
    }

    [Fact]
    public void An_answer_from_before_the_claim_does_not_offer_the_reward_again()
    {
        var tier = stage.Record.ScoreBasedRewards[0];
        Assert.NotNull(stage.Host.Run(Events.ClaimGameEventRewards("tide", tier.RewardEntryId)));
        // Makes the backend's record stale, as if its answer had been put together before the
        // claim.
        tier.Claimed = false;

        stage.Host.Run(Events.GetGameEvents(ignoreCache: true));

        // The controller keeps its own knowledge of the claim over the answer, so the tier stays
        // claimed and no second request goes out.
        Assert.Equal([true, false, false], CachedClaims);
        Assert.Null(stage.Host.Run(Events.ClaimGameEventRewards("tide", tier.RewardEntryId)));
        Assert.Equal(1, stage.Backend.CountOf(LiveEventStage.Claim));
    }

    [Theory]
    [InlineData(-1, "tide")] // the answer to an upload from before midnight, which comes after the new day's events
    [InlineData(0, "update")]
    [InlineData(1, "update")]
    public void An_update_replaces_the_known_event_unless_it_is_of_an_earlier_day(int daysLater, string known)
    {
        stage.Record.StartTimeUtc = Time.UtcNow;
        stage.Host.Run(Events.GetGameEvents(ignoreCache: true));
        // The update shares the ContentId but has another ContextId, so it counts as a new round
        // of the same event and replaces the old one instead of standing beside it.
        GameEventDetail update = new() { ContextId = "update", ContentId = stage.Record.ContentId, StartTimeUtc = Time.UtcNow.AddDays(daysLater) };

        Events.UpdateCachedGameEventsAndPlayerVariables([update], null);

        Assert.Equal([known], Events.CurrentEvents!.Select(detail => detail.ContextId));
    }

    [Fact]
    public void A_claim_whose_event_has_left_the_list_does_not_bring_it_back()
    {
        stage.Backend.Answer("GetGameEvents", new GetGameEventsResponse());
        stage.Host.Run(Events.GetGameEvents(ignoreCache: true));

        // The claim itself still succeeds, as the id comes from the record; only the cache must
        // stay empty.
        Assert.NotNull(stage.Host.Run(Events.ClaimGameEventRewards("tide", stage.Record.ScoreBasedRewards[0].RewardEntryId)));
        Assert.Empty(Events.CurrentEvents!);
    }

    /// <summary>
    /// The first code has a message of its own that includes the backend's text; the other falls to
    /// a general one with just the code.
    /// </summary>
    [Theory]
    [InlineData(PlayFabErrorCode.LeaderboardVersionNotAvailable, "Retrieve leaderboard failed LeaderboardVersionNotAvailable: No.")]
    [InlineData(PlayFabErrorCode.ContentNotFound, "Error Code - ContentNotFound")]
    public void A_refused_leaderboard_is_logged_by_its_code(PlayFabErrorCode code, string logged)
    {
        stage.Backend.Refuse(LiveEventStage.Leaderboard, code, "No.");

        Assert.Null(stage.Host.Run(Events.GetGameEventLeaderboard(stage.Record)));
        Assert.Contains(stage.World.Errors, error => error.Contains(logged));
    }

    /// <summary>
    /// Rank 10 can still claim and rank 11 cannot. A tournament with an hour left and a finished
    /// WheelWeek send no request.
    /// </summary>
    [Theory]
    [InlineData("MothTide", -1, 10, true, 1)]
    [InlineData("MothTide", -1, 11, false, 1)]
    [InlineData("MothTide", 1, 1, false, 0)]
    [InlineData("WheelWeek", -1, 1, false, 0)]
    public void The_rank_is_asked_for_only_in_a_finished_tournament(string name, int hoursLeft, int rank, bool isClaimable, int requests)
    {
        var record = stage.Record;
        (record.Score, record.ContentId, record.EndTimeUtc) = (5, Assets.Get<GameEvent>($"events/{name}").Id, Time.UtcNow.AddHours(hoursLeft));
        stage.Backend.Answer(
            LiveEventStage.Leaderboard, new GetGameEventLeaderboardResponse { LeaderboardEntries = [new() { TitlePlayerId = "ada", Rank = rank }] });

        Assert.Equal(isClaimable, stage.Host.Run(EventsController.IsAnyRewardClaimable(record)));
        Assert.Equal(requests, stage.Backend.CountOf(LiveEventStage.Leaderboard));
        Assert.Empty(stage.World.Errors);
    }

    /// <summary>
    /// If the event at the end is the one known at the start, progress runs from the cached 300 to
    /// 340. If another has taken its place, it starts from 0.
    /// </summary>
    [Theory]
    [InlineData("tide", 300)]
    [InlineData("next tide", 0)]
    public void A_run_that_outlasts_the_cache_still_reports_its_progress(string eventAtEnd, int scoreAtStart)
    {
        var runs = ActiveRunController.Instance;
        var run = new ActiveRun("", isLocallySimulated: true, Assets.Get<DefaultMotionTracker>("motion/LocalOutdoor"));
        stage.Host.Run(Events.GetGameEvents());
        // The start is announced while the first event is cached; the clock and the record change
        // only afterwards, so the old score has to be kept from this moment.
        runs.RunStarted.Invoke(run);
        stage.Host.UtcNow += TimeSpan.FromHours(2);
        stage.Record.ContextId = eventAtEnd;
        run.GameEndDetail = new() { ActiveGameEvents = [new() { ContextId = eventAtEnd, ContentId = stage.Record.ContentId, Score = 340 }] };

        runs.RunEnded.Invoke(run);
        stage.World.Settle();

        var (_, before, now) = Events.ActiveRunEventProgress!.Value;
        Assert.Equal((scoreAtStart, 340), (before, now));
    }
}
