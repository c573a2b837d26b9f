/*
 * Checks the summary screen after a run: its rewards, score, pace, pulses, shared text and the
 * steps that follow it. The constructor opens the world as a level 4 player with 560 experience
 * and marks the tutorials as done, as they would otherwise cover the screen. A test puts a Match()
 * into RewardsController.LastMatchDetails or ends a run, then calls Open, which pushes the panel
 * and lets it settle. What the screen should show has to be in place before Open.
 */
using Trailvex.Client.Events;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

public sealed class RunSummaryTests : IDisposable
{
    private readonly RunGame game = new();

    public RunSummaryTests()
    {
        game.Backend.Answer("GetGameEvents", new GetGameEventsResponse())
            .Answer(
                "LookupPlayerProfile",
                new LookupPlayerProfileResponse
                {
                    TitlePlayerId = RunGame.PlayerId,
                    PlayerLevel = 4,
                    PlayerExp = 560,
                    Assets = new() { InventoryItems = [new(Assets.Get<Gear>("gear/GaleCleats"), "GaleCleats", null, null)], Wallet = [] },
                });
        game.OpenWorld();
        PlayerController.Instance.CachedLocalPlayerProfileResponse!.PlayerLevel = 4;
        // Skip the summary screen's tutorials.
        TutorialController.Instance.MarkAsCompleted(Assets.Get<Tutorial>("tutorials/RunEnd"), Assets.Get<Tutorial>("tutorials/RunEndAgain"));
    }

    private static RewardsController Rewards => RewardsController.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_summary_of_an_earlier_run_lists_all_its_rewards()
    {
        Rewards.LastMatchDetails = Match();
        Open();

        // Equal rewards are added up: fragments 3 + 2 = 5, experience 200 + 60 = 260, sparks 18 +
        // 0 = 18. Rows() reads from the heading REWARDS, drops two lines, stops at "Next" and
        // leaves out the level lines.
        Assert.Equal(["Lark Kite Fragment", "5", "Coins", "120", "Experience", "260", "Gale Spark", "18"], Rows());
        game.Host.ExpectPicture("screens/summary");
        // The summary uses the stored match up, so a later summary can't show it again.
        Assert.Null(Rewards.LastMatchDetails);
    }

    [Fact]
    public void Without_an_end_message_the_summary_uses_the_last_match_from_the_backend()
    {
        game.EnterLobby();
        // Ends the run without a GameEndDetail, so the score of 1840 can come from nowhere but the
        // match stored next.
        game.Run.EndRun(RunEndReason.Quit_Running);
        Rewards.LastMatchDetails = Match();

        Open();

        Assert.Contains("SCORE: 1840", game.Host.Texts());
        Assert.Contains("REWARDS FOUND", game.Host.Texts());
    }

    [Theory]
    [InlineData(43, "in 1 minutes!")]
    [InlineData(277, "in 5 minutes!")]
    public void The_shared_text_rounds_the_minutes(int seconds, string words)
    {
        var share = new FakeShare();
        Device.Share = share;
        var match = Match();
        // 43 seconds are about 0.7 minutes and 277 about 4.6. Cutting off the fraction would give
        // 0 and 4 instead of 1 and 5.
        match.PlayTime = TimeSpan.FromSeconds(seconds);
        Rewards.LastMatchDetails = match;
        Open();

        SceneObject.FindAny<RunSummaryPV>()!.OnClickShare();

        // The share may take some frames after the press, so the test waits for it before it reads
        // the text.
        game.PlayUntil(() => share.Shared.Count > 0);
        Assert.Contains(words, share.Shared[0].Text);
    }

    [Fact]
    public void A_practice_run_shows_no_pulses_of_an_earlier_mission()
    {
        // The event holds 3 pulses before the run begins. A summary that went by this total alone
        // would show the breakdown for a run that earned none.
        var pulses = new GameEventDetail { ContentId = Assets.Get<GameEvent>("events/Pulses").Id, EndTimeUtc = Time.UtcNow.AddDays(1) };
        pulses.SetValue(Assets.Get<GameEventVariableDefinition>("variables/TotalPulses"), new IntValue(3));
        game.Backend.Answer("GetGameEvents", new GetGameEventsResponse { GameEvents = [pulses] });
        game.Host.Run(EventsController.Instance.GetGameEvents(ignoreCache: true));
        game.EnterLobby();
        game.Run.EndRun(RunEndReason.Quit_Running);

        Open();

        Assert.Contains("NO REWARDS EARNED", game.Host.Texts());
        Assert.Contains("SUCCESS RATE: --%", game.Host.Texts());
        Assert.DoesNotContain("MISSION\nDAMAGE", game.Host.Texts());
    }

    [Fact]
    public void Pulses_are_broken_down_by_what_has_earned_them()
    {
        Rewards.LastMatchDetails = Match();
        Open();

        SceneObject.FindAny<RunSummaryPV>()!.ShowPulseBreakdown(new(true, 900, 2, 0, 0, 300, 1, 4));

        game.Host.Step();
        // The labels come first and their amounts after them, in the same order. 1 + 2 + 0 + 1
        // makes 4, the last argument above.
        Assert.Contains("MISSION\nDAMAGE\nDEFENSE\nRESTORE\n+1\n+2\n+0\n+1", game.Host.Texts());
        game.Host.ExpectPicture("screens/summary-pulses");
    }

    [Fact]
    public void On_a_treadmill_the_summary_counts_steps()
    {
        PlayerCustomDataController.Instance.EnableIndoorMode = true;
        Rewards.LastMatchDetails = Match();

        Open();

        // Index 3 is the fourth line of text on the screen. The match still gives its speed in
        // km/h; the indoor mode alone turns it into steps per minute.
        Assert.Equal("AVG PACE: 230 SPM", game.Host.Texts().Split('\n')[3]);
    }

    [Fact]
    public void The_experience_of_an_earlier_run_counts_once()
    {
        // The profile's 560 experience already includes the 260 of this match, whose last reward
        // also says 560. Added again, they would make 820, which is past the 600 and would bring a
        // level up.
        Rewards.LastMatchDetails = Match();
        Open();

        SceneObject.FindAny<RunSummaryPV>()!.OnNextOrDone();
        game.Host.Step(frames: 8);
        game.Host.Key(KeyCode.Escape); // the fragments
        game.Host.Step(frames: 12);

        Assert.Contains("560/600", game.Host.Texts());
        game.Host.Key(KeyCode.Escape);
        game.Host.Step(frames: 12);
        Assert.DoesNotContain("Level up!", game.Host.Texts());
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    [InlineData(7, true)]
    [InlineData(12, false)]
    [InlineData(17, true)]
    public void Now_and_then_the_player_is_asked_how_the_pace_felt(int finished, bool isAsked)
    {
        // The count is set before the summary opens. The cases 2, 7, 12 and 17 lie five apart, yet
        // 12 is not asked, so a plain interval of five would fail here.
        OskelPlayerPrefs.RunsFinishedLocal = finished;
        Rewards.LastMatchDetails = Match();
        Open();

        var summary = SceneObject.FindAny<RunSummaryPV>()!;
        summary.OnNextOrDone();
        // Must have no effect: both reward screens still come one after the other, and the
        // finished runs go up by one, not two.
        summary.OnNextOrDone(); // a quick second press
        game.Host.Step(frames: 8);
        foreach (var reward in (string[])["Lark Kite Fragment", "XP"])
        {
            Assert.Contains(reward, game.Host.Texts());
            game.Host.Key(KeyCode.Escape);
            game.Host.Step(frames: 12);
        }

        Assert.Equal(isAsked, game.Host.Texts().Contains("How did your fast and slow pace feel on this mission?"));
        if (isAsked)
            game.Host.Click("Just Right");
        // Holds with and without the question: in the end the summary is gone, and only then is
        // the count compared.
        game.PlayUntil(() => SceneObject.FindAny<RunSummaryPV>() == null);
        Assert.Equal(finished + 1, OskelPlayerPrefs.RunsFinishedLocal);
    }

    /// <summary>
    /// Builds a new response at every call, so a test may change its own, as the one for the shared
    /// text does with the play time. Fragments, sparks and experience come in two entries, one of
    /// them with a quantity of 0, so the list must merge them. The play time is 1 hour, 24 minutes
    /// and 13 seconds.
    /// </summary>
    private static GetRunRewardsResponse Match() => new()
    {
        MissionAreaId = Assets.Get<MissionArea>("areas/OldWeirLoop").Id,
        Points = 1840,
        PercentSuccess = 86,
        MissionObjectives = [new()],
        EnemiesDefeated = 6,
        PlayTime = new(1, 24, 13),
        TotalDistanceKm = 4.26,
        AvgSpeedKmPerHr = 10.5,
        Rewards =
        [
            Item("LarkKiteFragment", 3), Item("GaleSpark", 18), new PlayerExpRunReward { Quantity = 200, PlayerExp = 500 },
            new CurrencyRunReward { CurrencyCode = Assets.Get<VirtualCurrency>("currencies/Coins").CurrencyCode, Quantity = 120 },
            Item("LarkKiteFragment", 2), Item("GaleSpark", 0), new PlayerExpRunReward { Quantity = 60, PlayerExp = 560 },
        ],
    };

    private static ItemRunReward Item(string item, int quantity) => new() { Item = Assets.Get<BaseItem>("items/" + item), Quantity = quantity };

    private void Open()
    {
        // Runs until the push is complete; the frames after it let the summary fill its texts
        // before a test reads them.
        game.Host.Run(PVCHelper.Instance.PushMain(new PanelTypeAssetReference("panels/RunSummary")).AsFrameTask());
        game.Host.Step(frames: 8);
    }

    /// <summary>The names and amounts of the list.</summary>
    private string[] Rows() =>
        [
            .. game.Host.Texts().Split('\n').SkipWhile(text => !text.StartsWith("REWARDS", StringComparison.Ordinal))
                .Skip(2).TakeWhile(text => text != "Next").Where(text => !text.StartsWith("Lv.", StringComparison.Ordinal)),
        ];
}
