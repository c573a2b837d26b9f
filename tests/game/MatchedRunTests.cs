using System.Globalization;
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.UI;

namespace Trailvex.Game.Tests;

/// <summary>A match that the service simulates and the client measures, on the same clock.</summary>
public sealed class MatchedRunTests : IDisposable
{
    private readonly PlayedGame game = new();

    private static ActiveRunController Run => ActiveRunController.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_service_plays_the_mission_and_knows_how_far_the_player_has_run()
    {
        game.Enter();
        game.SkipFirstRun(); // or home would start the indoor first run beside this match
        game.Host.Phone.Speed = 10;
        var match = game.Served.JoinMatch();
        game.Host.Run(Run.CreateMatchedRun(match));
        Assert.Equal((true, match.MatchId), (Run.IsInLobby, PlayerCustomDataController.Instance.LastMatchID));

        game.PlayUntil(() => Run.IsRunning, 30);
        game.PlayUntil(() => Run.CurrentRun!.TimeElapsed.TotalSeconds >= 60, 70);

        var run = Run.CurrentRun!;
        Assert.Equal(3, run.Players.Count);
        Assert.InRange(run.Speedometer.TotalDistance.Meters, 10 / 3.6f * 45, 10 / 3.6f * 61);
        Assert.InRange(run.Speedometer.ShortAverageSpeed.KilometersPerHour, 9.5, 10.5);
        Assert.True(Run.TeamHealth.Value > 0);

        using var log = new EngineLogTail();
        game.PlayUntil(() => !Run.IsRunning, 300);
        Assert.Equal(RunEndReason.GameEnd, Run.LastRunDetails!.RunEndReason);
        Assert.Equal(4, Run.LastRunDetails.GameEndDetail!.EnemiesDefeated);
        Assert.Empty(log.Errors);
    }

    [Theory]
    [InlineData(ObjectiveState.NotStarted, false)]
    [InlineData(ObjectiveState.InProgress, true)]
    [InlineData(ObjectiveState.Completed, true)]
    public void A_player_who_leaves_after_a_pause_is_paid_what_the_summary_shows(ObjectiveState outro, bool isEnd)
    {
        game.Enter();
        game.SkipFirstRun();
        var coinsBefore = PlayerController.Instance.Coins;
        game.Host.Phone.Speed = 10;
        game.Host.Run(Run.CreateMatchedRun(game.Served.JoinMatch()));
        game.PlayUntil(() => Run.IsRunning, 30);
        var reached = ObjectiveState.NotStarted;
        DownstreamController.Instance.OutroObjectiveUpdate += detail => reached = detail.State;
        game.Play(10);
        SceneObject.FindAny<ActiveRunBattlePV>()!.OnPauseRun();
        game.PlayUntil(() => reached == outro && Run.CurrentRun!.TimeElapsed.TotalSeconds > 100, 400);

        game.Press("Leave mission", until: "Continue");
        var shown = Run.LastRunDetails!.GameEndDetail!;
        game.Play(isEnd ? 30 : 240);
        game.Host.Run(PlayerController.Instance.RefreshLocalPlayerInventory());

        Assert.True(shown.EnemiesDefeated > 0);
        var coins = shown.Rewards!.OfType<CurrencyRunReward>().Sum(reward => reward.Quantity);
        Assert.Equal(PlayerController.Instance.Coins - coinsBefore, coins);
        Assert.Equal(10 * shown.EnemiesDefeated + (isEnd ? 60 : 0), coins);
        var experience = shown.Rewards!.OfType<PlayerExpRunReward>().Sum(reward => reward.Quantity);
        Assert.Equal(30 * shown.EnemiesDefeated + (isEnd ? 80 + (int)(shown.TotalDistanceKm * 10) : 0), experience);
    }

    [Fact]
    public void A_player_who_was_away_catches_up_with_the_run()
    {
        game.Enter();
        game.Host.Phone.Speed = 10;
        game.Host.Run(Run.CreateMatchedRun(game.Served.JoinMatch()));
        game.PlayUntil(() => Run.IsRunning, 30);
        game.PlayUntil(() => Run.CurrentRun!.TimeElapsed.TotalSeconds >= 20, 30);
        game.Restart();
        game.PlayUntil(() => ServedGame.IsInWorld, 60);

        game.WaitFor("Go on");
        game.Host.Run(PVCHelper.Instance.PushCritical(Assets.Get<PanelType>("panels/ReconnectAfterLogin")).AsFrameTask());
        game.Host.Step(frames: 4);
        game.Host.Click("Back to the run");
        game.PlayUntil(() => game.Host.Texts().Contains("Catching up"), 30);
        game.PlayUntil(() => !game.Host.Texts().Contains("Catching up"), 120);
        game.PlayUntil(() => Run.CurrentRun!.Speedometer.ShortAverageSpeed.KilometersPerHour > 9.5, 60); // the speed is measured from scratch after the rejoin
        Assert.True(Run.IsRunning);
        Assert.InRange(Run.CurrentRun!.Speedometer.ShortAverageSpeed.KilometersPerHour, 9.5, 10.6);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_gear_chosen_in_the_lobby_is_the_one_that_runs(bool isAnswered)
    {
        game.Enter();
        game.SkipFirstRun();
        game.Give("gear/FernFlask", 1);
        game.OpenLobby();
        game.Press("Change", until: "Details");
        game.Choose("Fern Flask");
        game.Line.Hold("SetPlayerRoleAndLoadout");
        game.Press("Equip");
        game.Press("Back", until: "START");
        game.Press("START");
        game.Play(5);
        if (!isAnswered)
            game.Host.Phone.Network = Reachability.None;
        game.Line.Release();
        game.Play(3);
        if (!isAnswered)
        {
            game.Host.Phone.Network = Reachability.Carrier;
            game.WaitFor("START", 120);
            game.Play(5);
            Assert.Contains(Assets.Get<Gear>("gear/GaleCleats").Role!.PlayStyle!, game.Host.Texts()); // the card shows the own gear again
            game.Press("START");
        }
        game.PlayUntil(() => Run.IsRunning, 60);

        var shown = SceneObject.FindAny<ActiveRunBattlePV>()!.PlayerDashboard.Gear!;
        Assert.Equal(isAnswered ? "Fern Flask" : "Gale Cleats", shown.DisplayName);
        Assert.Equal(shown.Id, Run.CurrentRun!.Players[PlayerController.Instance.Id!].GearId);
    }

    [Theory]
    [InlineData(40, 0)] // no Raider is beaten yet
    [InlineData(40, 400)]
    [InlineData(80, 400)]
    public void A_player_who_lets_the_run_go_has_earned_what_the_summary_shows(int secondsInRun, int secondsToAnswer)
    {
        game.Enter();
        game.SkipFirstRun();
        var coinsBefore = PlayerController.Instance.Coins;
        game.Host.Phone.Speed = 10;
        game.Host.Run(Run.CreateMatchedRun(game.Served.JoinMatch()));
        game.PlayUntil(() => Run.IsRunning, 30);
        game.Play(secondsInRun);
        Run.EndRun(RunEndReason.Connection_Error); // as when the program is closed
        game.StartAgain(until: "Let them run");
        game.Play(secondsToAnswer);

        game.Press("Let them run");
        game.Play(5);
        var coinsShown = game.Sees("REWARDS FOUND") ? CoinsOfSummary() : 0;
        game.Play(400);
        game.Host.Run(PlayerController.Instance.RefreshLocalPlayerInventory());

        Assert.Equal(PlayerController.Instance.Coins - coinsBefore, coinsShown);
        Assert.Equal(secondsToAnswer > 0, coinsShown > 0);
    }

    [Fact]
    public void A_run_whose_service_is_gone_leads_to_a_new_start()
    {
        game.Enter();
        game.Host.Phone.Speed = 10;
        game.Host.Run(Run.CreateMatchedRun(game.Served.JoinMatch()));
        game.PlayUntil(() => Run.IsRunning, 30);
        game.Served.StopService();
        game.Host.StepUntil(() => game.Host.Texts().Contains("Connection lost"));
        game.Host.StepUntil(() => game.Host.Texts().Contains("Leave run"));
        game.Host.StepUntil(() => game.Host.Texts().Contains("The trail is out of reach"), 200);
        game.Served.RestartService();
        game.Host.Step(frames: 4);
        game.Host.Click("Start again");
        game.Host.StepUntil(() => !ServedGame.IsInWorld);
        game.Host.StepUntil(() => ServedGame.IsInWorld);
        Assert.False(Run.IsInRun);
    }

    [Fact]
    public void A_connection_that_is_reset_leads_to_a_new_start_and_back_into_the_run()
    {
        game.Enter();
        game.SkipFirstRun();
        var coinsBefore = PlayerController.Instance.Coins;
        game.Host.Phone.Speed = 10;
        using var line = new BadLine(game.Served.Service.Address);
        var match = game.Served.JoinMatch();
        match.MultiplayerServer!.Ports[0].Number = line.Address.Port;
        game.Host.Run(Run.CreateMatchedRun(match));
        game.PlayUntil(() => Run.IsRunning, 30);
        game.Play(100);

        // The system tells either a read or a write of the reset. After a write the game reconnects, so reset that connection too.
        for (var resets = 0; resets < 20 && !game.Sees("The trail is out of reach"); resets++)
        {
            line.Strike(BadLine.Trouble.Reset);
            game.Play(5);
        }
        game.Press("Start again", until: "Do you want to catch up?");
        game.Press("Back to the run");
        game.PlayUntil(() => Run.IsRunning, 30);
        game.WaitFor("Continue", 600);
        game.Press("Continue", until: "Next");
        var coinsShown = CoinsOfSummary();
        game.Host.Run(PlayerController.Instance.RefreshLocalPlayerInventory());

        Assert.Equal(4, Run.LastRunDetails!.GameEndDetail!.EnemiesDefeated);
        Assert.Equal(PlayerController.Instance.Coins - coinsBefore, coinsShown);
    }

    [Fact]
    public void A_slow_goodbye_to_the_last_run_does_not_end_the_next_one()
    {
        game.Enter();
        game.SkipFirstRun();
        game.Host.Phone.Speed = 10;
        game.Host.Run(Run.CreateMatchedRun(game.Served.JoinMatch()));
        game.PlayUntil(() => Run.IsRunning, 30);
        Run.EndRun(RunEndReason.Connection_Error); // as when the program is closed
        game.StartAgain(until: "Let them run");
        game.Line.Hold("GetRunRewardsForMatchId");
        game.Press("Let them run");

        game.OpenLobby();
        game.Press("START");
        game.PlayUntil(() => Run.IsInLobby, 10);
        game.Line.Release();
        game.PlayUntil(() => Run.IsRunning, 30);
        game.Play(30);

        Assert.True(Run.IsRunning);
        Assert.NotEqual("", PlayerCustomDataController.Instance.LastMatchID);
    }

    private int CoinsOfSummary()
    {
        var texts = game.Host.Texts().Split('\n');
        return int.Parse(texts[Array.IndexOf(texts, "Coins") + 1], CultureInfo.InvariantCulture);
    }
}
