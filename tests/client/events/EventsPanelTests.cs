/*
 * Drives the event panel and its parts against a staged live event and reads the results from the
 * scene objects. A test changes the stage's record or a backend answer first, then pushes the
 * panel, because the panel shows what it was given when it loaded. Pressing, settling and stepping
 * move the game on; between those calls nothing advances, which lets a test look at a state
 * halfway. Some tests also compare the whole screen with a picture.
 */
using Trailvex.Client.Events;
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

public sealed class EventsPanelTests : IDisposable
{
    private readonly LiveEventStage stage = new(score: 120);

    /// <summary>
    /// Looked up anew at each use, so it also finds the tab after a rebuild; Single throws if there
    /// is no tab or more than one.
    /// </summary>
    private static EventPanelHomeTab Home => SceneObject.FindAll<EventPanelHomeTab>().Single();

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// The first two tiers need 100 and 250 points. Against a last tier of 500 they sit at 0.2 and
    /// 0.5, and a score of 300 fills the third to 0.6. With a last tier of 0 everything is placed
    /// and filled at 1, yet 120 points reach only the first and third tier, so the second shows no
    /// number.
    /// </summary>
    [Theory]
    [InlineData(0, 500, new[] { 0f, 0, 0 }, new[] { 0.2f, 0.5f, 1 }, "")]
    [InlineData(300, 500, new[] { 0.2f, 0.5f, 0.6f }, new[] { 0.2f, 0.5f, 1 }, "12")]
    [InlineData(900, 500, new[] { 0.2f, 0.5f, 1 }, new[] { 0.2f, 0.5f, 1 }, "123")]
    [InlineData(120, 0, new[] { 1f, 1, 1 }, new[] { 1f, 1, 1 }, "13")]
    public void The_score_bar_fills_each_tier_up_to_its_marker(int score, int lastTier, float[] fills, float[] places, string reached)
    {
        var bar = stage.Host.Show<EventProgressBar>();
        // 900 points pass every tier and switch all badges on, so the second setup has to switch
        // off what a lower score has not reached.
        stage.Record.Score = 900;
        bar.Setup(stage.Record); // the markers are reused
        (stage.Record.Score, stage.Record.ScoreBasedRewards[^1].ScoreRequiredToClaim) = (score, lastTier);
        bar.Setup(stage.Record);

        var markers = bar.AllEntries.Cast<EventProgressBarTierItem>().ToList();
        Assert.Equal(fills, markers.Select(marker => marker.fill.FillAmount));
        Assert.Equal(places, markers.Select(marker => marker.badge.Transform.AnchorMin.X));
        Assert.Equal(reached, string.Concat(markers.Select(marker => marker.badgeNumberOn.SceneObject.ActiveSelf ? marker.badgeNumberOn.Text : "")));
    }

    [Fact]
    public void The_score_can_count_up()
    {
        var bar = stage.Host.Show<EventProgressBar>();
        bar.SetupAndTween(stage.Record, 20, 120);
        // After 2 seconds the count must be strictly between its ends; 3.5 seconds later it has
        // arrived, with the bar at 120 / 500 = 0.24.
        stage.Host.Step(0.25f, 8);
        Assert.InRange(int.Parse(bar.pointsText.Text), 21, 119);
        stage.Host.Step(0.25f, 14);
        Assert.Equal(("120", 0.24f), (bar.pointsText.Text, bar.pointsMeterFill.FillAmount));
    }

    [Fact]
    public void A_skipped_reward_leaves_the_others_their_numbers_and_the_leaderboard_doubles_no_row()
    {
        // A reward whose entry can't be found gets no row. The third must still be numbered 3, so
        // the number comes from the place in the event and not from the row.
        stage.Record.ScoreBasedRewards[1].RewardEntryId = "not in the content";
        stage.World.Push("Events");

        Assert.Equal(["1", "3"], Home.scoreRewardsList.AllEntries.Cast<EventScoreBasedRewardListItem>().Select(row => row.badgeNumber.Text));
        Assert.Single(Home.rankRewardsList.AllEntries);
        Assert.Contains("EVENT ONGOING\n2d 5h", stage.Host.Texts());
        stage.Host.ExpectPicture("screens/event");
    }

    [Fact]
    public void A_slow_claim_is_sent_once_although_the_tab_is_rebuilt_meanwhile()
    {
        stage.World.Push("Events");
        var answer = new TaskCompletionSource();
        // The backend withholds its answers until this task completes, which keeps the claim in
        // flight during the rebuild and the second press.
        stage.Backend.Hold = answer.Task;
        // The button is fetched once and pressed both before and after the rebuild, so a guard
        // that the rebuild resets would let a second claim through.
        var claim = SceneObject.FindAll<Label>().Single(label => label.Text == "Claim all").SceneObject.GetComponentInParent<Button>()!;
        claim.OnSubmit();
        stage.World.Settle();
        SceneObject.FindAny<EventsPV>()!.SetHomeTab(true).Forget(); // as when newer events have arrived
        stage.World.Settle();
        claim.OnSubmit();
        stage.World.Settle();

        answer.SetResult();
        stage.World.Settle();

        Assert.Equal(("Events CurrencyReward", 1), (stage.World.Sight(), stage.Backend.CountOf(LiveEventStage.Claim)));
        // Home is the rebuilt tab here, so the answer to a claim begun before the rebuild must
        // still reach the new rows.
        Assert.True(((EventScoreBasedRewardListItem)Home.scoreRewardsList.AllEntries[0]).claimedCheckmark.ActiveSelf);
    }

    [Fact]
    public void The_milestone_comes_once_for_each_tier_and_shows_its_buttons_with_the_confetti()
    {
        // 500 points reach all three tiers at once, and the popup shows only the highest.
        stage.Record.Score = 500;
        stage.World.Push("Events");
        stage.Host.StepUntil(() => stage.Host.Texts().Contains("Unlocked!"));
        var popup = SceneObject.FindAll<EventMilestoneUnlockedPV>().Single();
        Assert.Equal("3", popup.badgeNumber.Text);
        stage.World.Settle();
        stage.World.Press("Go on");
        stage.World.Press("Back");

        // The same event with the same score brings no second popup.
        stage.World.Push("Events");
        Assert.Equal("Events", stage.World.Sight());
        stage.World.Press("Back");

        // Another context id makes this a new event although content and score are unchanged, so
        // its milestones count as unseen. The cache has to be bypassed, or the panel would still
        // get the event already shown.
        stage.Record.ContextId = "next tide";
        stage.Host.Run(EventsController.Instance.GetGameEvents(ignoreCache: true));
        // The push isn't awaited, so that the stepping below can stop at the first frame in which
        // the popup is active, before its close button appears.
        PVCHelper.Instance.PushMain(Assets.Get<PanelType>(LiveEventPanels.Events)).Forget();
        stage.Host.StepUntil(() => popup.SceneObject.ActiveSelf);
        Assert.False(popup.closeButton.SceneObject.ActiveSelf);
    }

    [Fact]
    public void The_leaderboard_keeps_equal_ranks_in_order_and_drops_strangers_without_score_or_name()
    {
        // The entries arrive unsorted. Tobi and Bram share rank 2 and must keep the order they
        // came in, which takes a stable sort. The nameless entry and Halle with 0 points are
        // dropped, while Ada stays with 0 points because she is the player.
        stage.Backend.Answer(LiveEventStage.Leaderboard, new GetGameEventLeaderboardResponse
        {
            TotalParticipantCount = 1284,
            LeaderboardEntries =
            [
                Entry("Noor", 3, 70), Entry("<b>Ida</b>", 1, 1920), Entry("Tobi", 2, 90), Entry("Bram", 2, 90), Entry("", 4, 10), Entry("Halle", 5, 0),
                Entry("Ada", 1057, 0),
            ],
        });
        stage.World.Push("Events");
        stage.World.Press("Leaderboard");

        var rows = SceneObject.FindAll<EventsLeaderboardListHandler>().Single().AllEntries.Cast<EventsLeaderboardListItem>();
        Assert.Equal(["<b>Ida</b>", "Tobi", "Bram", "Noor", "Ada"], rows.Select(row => row.Player.DisplayName));
        Assert.Contains("b>Ida", stage.Host.Texts()); // markup in a name is escaped
        stage.Host.ExpectPicture("screens/event-leaderboard");

        static GameEventLeaderboardEntryDetail Entry(string name, int rank, int score) =>
            new() { TitlePlayerId = name.ToLowerInvariant(), DisplayName = name, Rank = rank, Score = score };
    }

    [Theory]
    [InlineData(10, true)]
    [InlineData(11, false)]
    public void When_the_event_ends_on_the_screen_only_the_final_rank_can_be_claimed(int finalRank, bool isClaimable)
    {
        stage.Record.EndTimeUtc = Time.UtcNow.AddMinutes(1);
        Rank(1);
        stage.World.Push("Events");

        stage.Host.UtcNow += TimeSpan.FromMinutes(1);
        // The final rank is answered only after the clock has reached the end, so the panel has to
        // ask again instead of using rank 1 from before.
        Rank(finalRank);
        // No frame has run since the end, so the panel knows only the earlier rank and must not
        // offer a claim for it.
        Assert.False(Home.rankRewardsList.HasClaimableReward);
        stage.World.Settle();

        Assert.Contains("EVENT FINISHED", stage.Host.Texts());
        // Rank 10 still earns the reward and 11 doesn't, although rank 1 during the event would
        // have.
        Assert.Equal(isClaimable, Home.rankRewardsList.claimRankRewardsButton.Interactable);

        void Rank(int rank) => stage.Backend.Answer(LiveEventStage.Leaderboard, new GetGameEventLeaderboardResponse
        {
            LeaderboardEntries = [new() { TitlePlayerId = "ada", DisplayName = "Ada", Rank = rank, Score = 120 }],
        });
    }

    [Fact]
    public void Back_from_a_profile_the_panel_shows_the_event_again()
    {
        stage.Backend.Answer(LiveEventStage.Leaderboard, new GetGameEventLeaderboardResponse
        {
            LeaderboardEntries = [new() { TitlePlayerId = "ada", DisplayName = "Ada", Rank = 1, Score = 120 }],
        });
        stage.World.Push("Events");
        stage.World.Press("Leaderboard");
        // The profile opens from a row of the leaderboard and covers the panel, so coming back has
        // to make the home tab fully visible again.
        SceneObject.FindAny<EventsLeaderboardListItem>()!.OnOpenProfile();
        stage.World.Settle();
        Assert.Equal("Profile", stage.World.Sight());
        stage.World.Press("Back");
        Assert.Equal(1, Home.canvasGroup.Alpha);
    }

    [Fact]
    public void Without_an_event_the_panel_says_so_and_leads_back()
    {
        // The response is left without any events, which must neither raise an error nor keep the
        // player from leaving the panel.
        stage.Backend.Answer("GetGameEvents", new GetGameEventsResponse());
        stage.World.Push("Events");
        Assert.Contains("No event today.", stage.Host.Texts());

        stage.World.Press("Back");
        Assert.Equal("", stage.World.Sight());
        Assert.Empty(stage.World.Errors);
    }
}
