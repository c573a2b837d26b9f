/*
 * Moves the game's clock around the end of one event and checks what home, the events panel and
 * the leaderboard show, and what is paid. Most tests begin with EnterMothTide, which logs in three
 * hours before that end, and then call Score, which earns points on the service and makes the
 * client fetch them. Rival adds further accounts to the ranking. Claims open reward pages on top
 * of the panel, so TurnPages has to close them before a test goes on.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Player;
using Trailvex.Server;
using Trailvex.Server.Tests;

namespace Trailvex.Game.Tests;

/// <summary>The events panel against the real service. Moth Tide ends on Monday, 11 May, at 06:00, when Wheel Week begins.</summary>
public sealed class LiveEventTests : IDisposable
{
    /// <summary>
    /// BeatRaiders divides by this, so a score has to be a multiple of 5; 12 points would become
    /// 10.
    /// </summary>
    private const int PointsPerRaider = 5;
    /// <summary>
    /// Reaching level two pays this on top of the event's own rewards.
    /// </summary>
    private const int CoinsForLevelTwo = 100;

    private static readonly DateTimeOffset endOfMothTide = new(2026, 5, 11, 6, 0, 0, TimeSpan.Zero);

    /// <summary>
    /// Not entered yet, unlike a game made with AtHome, so that a test can set the clock before the
    /// first login.
    /// </summary>
    private readonly PlayedGame game = new();

    private static PlayerController Player => PlayerController.Instance;

    private static bool HasBadge => DataStore.Get<bool>(DataPaths.HasClaimableEventRewards);

    /// <summary>
    /// Searched anew on every access, because the panel may have rebuilt its rows, and sorted so
    /// that an index means a tier.
    /// </summary>
    private static List<EventScoreBasedRewardListItem> Tiers => [.. SceneObject.FindAll<EventScoreBasedRewardListItem>().OrderBy(row => row.Index)];

    public void Dispose() => game.Dispose();

    [Fact]
    public void Reached_tiers_are_celebrated_once_and_paid_once()
    {
        EnterMothTide();
        Score(620);
        var coins = Player.Coins;
        game.Press("EventBanner", until: "Go on");
        Assert.True(game.Sees("3"));
        game.Press("Go on", until: "Claim all");
        Assert.Equal([true, true, true, false], Tiers.Select(row => row.claimButton.Interactable));
        game.Press("Info", until: "10 points a kilometer, 5 a Raider, 3 a lantern seed you bring home.");

        // The second call stands for a double tap. The coins at the end of the test show that the
        // tier was paid once.
        Tiers[0].OnClaimButton();
        Tiers[0].OnClaimButton();
        game.WaitFor("Coins");
        TurnPages();
        game.Press("Leaderboard", until: "Your Score 620");
        game.Press("Event", until: "Claim all");
        Assert.Equal([true, false, false, false], Tiers.Select(row => row.claimedCheckmark.ActiveSelf));

        game.Press("Claim all", until: "Gale Spark");
        TurnPages();
        Assert.Equal([true, true, true, false], Tiers.Select(row => row.claimedCheckmark.ActiveSelf));
        Assert.Equal(2, Player.LocalPlayerLevel); // the third tier's experience completes the first level
        Assert.False(HasBadge);
        game.Press("Back", until: "Find run");
        // 200 from the first tier and 100 for the new level; a tier paid twice would make the sum
        // larger.
        Assert.Equal(coins + 200 + CoinsForLevelTwo, Player.Coins);
        Assert.True(game.Sees($"{Player.Coins}"));
    }

    [Fact]
    public void A_finished_tournament_on_home_keeps_its_badge_without_a_signal()
    {
        EnterMothTide();
        Score(10); // too little for a tier, enough for the first rank
        game.SkipTo(endOfMothTide.AddSeconds(1));
        game.Play(5);
        Assert.True(game.Sees("EVENT FINISHED") && HasBadge, game.Host.Texts());

        // Without a network no answer can bring the badge back, so it has to survive 130 seconds
        // and a visit to another panel on what the client already knows.
        game.Host.Phone.Network = Reachability.None;
        game.Play(130);
        game.Press("Join team", until: "Join a team");
        game.Press("Back", until: "Find run");
        Assert.False(game.Sees("Start again"), game.Host.Texts());
        Assert.True(game.Sees("EVENT FINISHED") && HasBadge, game.Host.Texts());
    }

    [Fact]
    public void A_refused_claim_says_why_and_can_be_tried_again()
    {
        EnterMothTide();
        Score(100);
        var coins = Player.Coins;
        game.Press("EventBanner", until: "Claim all");
        Assert.DoesNotContain("EventMilestoneUnlocked", PlayedGame.MainStack);
        var events = EventsController.Instance;
        var (tide, row) = (events.GetSuggestedGameEvent()!, Tiers[0]);
        tide.ScoreBasedRewards[1].ScoreRequiredToClaim = 100; // makes the client believe that the second tier is claimable
        // Leaving the tab and coming back makes the panel judge its tiers again, now with the
        // lowered threshold.
        game.Press("Leaderboard", until: "Your Score 100");
        game.Press("Event", until: "Claim all");

        Tiers[1].OnClaimButton();
        game.WaitFor("This reward can't be claimed.");
        // The service applied its own threshold and refused, so the tier stays unclaimed and its
        // button can be pressed again.
        Assert.Equal((true, false), (Tiers[1].claimButton.Interactable, Tiers[1].claimedCheckmark.ActiveSelf));

        // the service pays, but the response is lost and the client retries
        game.Line.Losses.Enqueue(PlayFabErrorCode.CloudScriptAzureFunctionsHTTPRequestError);
        row.OnClaimButton();
        game.WaitFor("Coins");
        TurnPages();
        // The lost response and the retry together pay the tier's 200 coins once.
        Assert.Equal(coins + 200, Player.Coins);
    }

    [Fact]
    public void A_claim_while_the_service_is_down_says_so_and_loses_nothing()
    {
        EnterMothTide();
        Score(100);
        var coins = Player.Coins;
        game.Press("EventBanner", until: "Claim all");
        game.Served.StopService();
        game.Press("Claim all", until: "The game service can't be reached.");

        game.Served.RestartService();
        game.Press("Claim all", until: "Coins");
        TurnPages();
        // The claim that failed left nothing behind: the same button pays in full after the
        // service has returned.
        Assert.Equal((coins + 200, true), (Player.Coins, Tiers[0].claimedCheckmark.ActiveSelf));
    }

    [Fact]
    public void The_leaderboard_ranks_all_runners_and_leads_to_their_profiles_and_friendship()
    {
        EnterMothTide();
        string[] names = ["Ida of the Locks", "Tobi", "Mossrunner", "Noor", "WWWWWWWWWWWWWWWWWWWW", "Halle", "Bram", "Ketil", "Mirela"];
        // Scores fall from 100 in steps of 10, so Noor in place 3 has 70 and the next rival 60.
        // The player's 65 fits between them, at index 4. ToList creates the accounts now and in
        // this order.
        var rivals = names.Select((name, place) => Rival(name, 100 - 10 * place)).ToList();
        Score(65);
        game.Press("EventBanner", until: "Claim all");
        game.Press("Leaderboard", until: "Your Score 65");
        var rows = SceneObject.FindAll<EventsLeaderboardListItem>().OrderBy(row => row.Index).ToList();
        Assert.Equal([.. names[..4], Player.CurrentDisplayName, .. names[4..]], rows.Select(row => row.Player.DisplayName));
        // Only the player's own row, at index 4, is without a menu.
        Assert.Equal([4], rows.Where(row => !row.contextMenuButton.SceneObject.ActiveSelf).Select(row => row.Index));

        rows[3].OnOpenContextMenuButton();
        rows[3].OnOpenContextMenuButton();
        game.Play(1);
        game.Press("Add friend");
        // Noor asks for the ranking herself, so the relationship is the one she sees. Rows and
        // rivals share their indexes only up to 3, above the player's row.
        var seenByNoor = Await(rivals[3].Call<GetGameEventLeaderboardResponse>(
            "GetGameEventLeaderboard", new GetGameEventLeaderboardRequest { GameEventId = Assets.Get<GameEvent>("events/MothTide").Id }));
        Assert.Equal(PlayerRelationshipType.FriendRequest, EventsController.FindLocalPlayer(seenByNoor)!.RelationshipType);

        // Leaves a menu open on another row, which has to be gone when the panel is shown again at
        // the end.
        rows[6].OnOpenContextMenuButton();
        game.WaitFor("Add friend");
        game.Line.Hold(); // the leaderboard takes a second tap while the profile loads
        rows[2].OnOpenProfile(); // not clicked: the menu's backdrop covers the rows
        // The first tap has to win: the profile that opens is Mossrunner's from row 2, not Tobi's
        // from row 1, and the stack holds a single Profile.
        rows[1].OnOpenProfile();
        game.Line.Release();
        game.PlayUntil(() => PlayedGame.MainStack.Last() == "Profile" && game.Sees("Mossrunner") && !game.Sees("Your Score 65"), 10);
        game.Play(1);
        Assert.Equal(["Home", "Events", "Profile"], PlayedGame.MainStack);
        game.Press("Back", until: "Claim all");
        Assert.False(game.Sees("Add friend"));
    }

    [Fact]
    public void After_the_end_the_rank_is_paid_and_the_next_event_takes_the_banner()
    {
        EnterMothTide();
        // With 50 points against 20, Tobi pushes the player to second rank, which is worth the 12
        // medals expected below.
        Rival("Tobi", 50);
        Score(20);
        var medals = Assets.Get<VirtualCurrency>("currencies/Medals");
        game.Press("EventBanner", until: "Claim all");
        Assert.False(SceneObject.FindAll<EventRankBasedRewardListHandler>().Single().claimRankRewardsButton.Interactable);
        Assert.True(game.Sees("Yours to claim when the event is over."));
        game.SkipTo(endOfMothTide.AddMinutes(30));
        game.Press("Back", until: "EVENT FINISHED");
        Assert.True(HasBadge);

        game.Press("EventBanner", until: "Rank rewards");
        Assert.False(game.Sees("Yours to claim when the event is over."));
        // Looked up again because the panel has been closed and reopened since the first search.
        var ranks = SceneObject.FindAll<EventRankBasedRewardListHandler>().Single();
        ranks.claimRankRewardsButton.OnSubmit();
        game.WaitFor("Medals");
        TurnPages();
        Assert.Equal((12, true, false), (Player.GetCurrencyAmount(medals), ranks.claimedCheckmark.ActiveSelf, HasBadge));

        game.Press("Back", until: "EVENT ONGOING");
        game.Press("EventBanner", until: "Wheel Week");
        Assert.False(ranks.SceneObject.ActiveSelf);
        game.Press("Leaderboard", until: "Your Score 0");
        Assert.False(game.Sees("Tobi"));
    }

    [Fact]
    public void An_event_that_ends_while_home_is_open_leaves_the_banner_to_the_next()
    {
        EnterMothTide();
        Assert.True(game.Sees("2h"));
        game.SkipTo(endOfMothTide.AddMinutes(1));
        // The player has no points and so nothing to claim, which lets the next event take the
        // banner at once. One minute after its start, Wheel Week has just under three days and
        // twelve hours left.
        game.WaitFor("3d 11h");
        game.Press("EventBanner", until: "Wheel Week");
    }

    [Fact]
    public void Home_counts_an_event_down_and_shows_the_next_within_seconds_of_its_end()
    {
        EnterMothTide();
        game.SkipTo(endOfMothTide.AddMinutes(-30));
        // The allowance of 70 seconds leaves room for a countdown that changes once a minute.
        game.WaitFor("29m", limitSeconds: 70);
        game.SkipTo(endOfMothTide.AddSeconds(-2));
        game.WaitFor("3d 11h", limitSeconds: 10);
        game.Press("EventBanner", until: "Wheel Week");
    }

    [Fact]
    public void A_finished_event_leaves_home_when_its_rewards_expire()
    {
        EnterMothTide();
        Score(20);
        // Rewards can be claimed for 48 hours after the end. With 20 points there is a rank
        // reward, so an hour before that limit the finished event still holds the banner.
        game.SkipTo(endOfMothTide.AddHours(47));
        game.StartAgain(until: "New tasks in");
        game.Press("Close", until: "EVENT FINISHED");
        game.SkipTo(endOfMothTide.AddHours(48).AddSeconds(1));
        game.WaitFor("EVENT ONGOING", limitSeconds: 70);
    }

    [Fact]
    public void The_open_panel_goes_on_to_the_next_event_when_the_rewards_expire()
    {
        EnterMothTide();
        Score(20);
        game.SkipTo(endOfMothTide.AddHours(47));
        game.StartAgain(until: "New tasks in");
        game.Press("Close", until: "Not now");
        game.Press("Not now", until: "EVENT FINISHED");
        game.Press("EventBanner", until: "Moth Tide");
        game.SkipTo(endOfMothTide.AddHours(48));
        // The open panel gets only 5 seconds to move on, whereas home is given 70 for the same
        // change.
        game.WaitFor("Wheel Week", limitSeconds: 5);
        Assert.False(game.Sees("Rank rewards"));
    }

    [Fact]
    public void An_event_without_a_leaderboard_also_says_that_it_has_ended()
    {
        // Falls within Wheel Week, so this test sets its own clock instead of calling
        // EnterMothTide.
        game.SkipTo(new(2026, 5, 14, 17, 0, 0, TimeSpan.Zero));
        game.Enter();
        game.SkipFirstRun();
        var wheelWeek = EventsController.Instance.GetSuggestedGameEvent()!;
        game.Served.ChangePlayer(player =>
        {
            // The score is written straight into the stored entry, found by ContextId, and the
            // entry is then flagged as changed.
            var stored = player.Events.Find(wheelWeek.ContextId);
            stored.AddScore(20);
            stored.HasChanged = true;
            return FrameTask.CompletedTask;
        });
        game.SkipTo(wheelWeek.EndTimeUtc.AddMinutes(1));
        game.WaitFor("EVENT FINISHED");
        game.Press("EventBanner", until: "Wheel Week");
        Assert.True(game.Sees("EVENT FINISHED"));
    }

    [Fact]
    public void A_run_moves_the_score_and_a_toast_shows_it()
    {
        EnterMothTide();
        game.Host.Phone.Speed = 10;
        game.OpenLobby();
        game.Press("START");
        // Waits until the run itself has earned points: the score was 0 at its start and is above
        // 0 now.
        game.PlayUntil(() => EventsController.Instance.ActiveRunEventProgress is { ScoreAtStart: 0, ScoreNow: > 0 }, 900);
        var score = EventsController.Instance.GetSuggestedGameEvent()!.Score;
        // Plays up to 40 seconds and clicks through whatever pages offer Continue, but stops as
        // soon as the toast is visible.
        for (var tap = 0; tap < 40 && !game.Sees("LIVE EVENT"); tap++)
        {
            if (game.Sees("Continue"))
                game.Host.Click("Continue");
            game.Play(1);
        }

        Assert.True(game.Sees("LIVE EVENT"), game.Host.Texts());
        Assert.True(game.Sees($"{score}"));
    }

    private void EnterMothTide()
    {
        // The clock is set before Enter, so that the account's first login already falls within
        // the event.
        game.SkipTo(endOfMothTide.AddHours(-3));
        game.Enter();
        game.SkipFirstRun();
    }

    private static async FrameTask BeatRaiders(ServerPlayer player, int points)
    {
        // Points come from defeats, as in a run: 620 points take 124 of them. Experience and
        // levels can rise along the way.
        for (var raider = 0; raider < points / PointsPerRaider; raider++)
            await player.OnEnemyDefeated();
    }

    private T Await<T>(Task<T> task)
    {
        // The host keeps running until the task is done, so reading Result doesn't block. A failed
        // task throws an AggregateException there.
        game.Host.WaitForService(() => task.IsCompleted);
        return task.Result;
    }

    private void Score(int points)
    {
        // Two steps in this order: the service awards the points, then the client fetches its
        // events past the cache. Without the second, the screens would show the old score.
        game.Host.Run(game.Served.Service.World.Players.Use(Player.Id!, call => BeatRaiders(call.Player, points)).AsFrameTask());
        game.Host.Run(EventsController.Instance.GetGameEvents(ignoreCache: true));
    }

    /// <summary>
    /// Runs on the thread pool while Await keeps the host going. A new device gives a separate
    /// account, which has to be logged in before it can be named and scored.
    /// </summary>
    private TestPlayer Rival(string name, int points) => Await(Task.Run(async () =>
    {
        var service = game.Served.Service;
        var rival = await TestPlayer.LogIn(service.Address, TestPlayer.NewDevice());
        await rival.Operate<UpdateUserTitleDisplayNameResult>("UpdateUserTitleDisplayName", new UpdateUserTitleDisplayNameRequest { DisplayName = name });
        await service.World.Players.Use(rival.Id, call => BeatRaiders(call.Player, points));
        return rival;
    }));

    /// <summary>Closes reward pages until the events panel is on top. Waits after each, in case "claim all" shows another.</summary>
    private void TurnPages()
    {
        game.PressBackUntil(() => PlayedGame.MainStack.Last() == "Events", secondsPerPress: 4);
        // Tells a panel that was reached from presses that ran out.
        Assert.Equal("Events", PlayedGame.MainStack.Last());
    }
}
