/*
 * Puts a runner into a match and then takes away movement, location, the clock or the whole
 * program. Begin sets the phone's speed, joins a match and plays until the run is on. The tests
 * compare the pace that the phone measures with the pace in the match server's fight, because both
 * have to agree on whether the runner has stopped. Some tests make the current title the
 * production title, which switches on the rule that removes runners with an unnatural speed.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.UI;

namespace Trailvex.Game.Tests;

/// <summary>A player in a match who has stopped, or whose phone can't tell.</summary>
public sealed class StoppedRunnerTests : IDisposable
{
    private readonly PlayedGame game = PlayedGame.AtHome();

    private static ActiveRunController Run => ActiveRunController.Instance;

    /// <summary>The pace by which the match server fights.</summary>
    private static RunPace PaceInFight => Run.CurrentRun!.Players[PlayerController.Instance.Id!].Pace;

    public void Dispose() => game.Dispose();

    [Theory, InlineData(false), InlineData(true)]
    public void Without_location_a_runner_stops_until_it_is_back(bool countsSteps)
    {
        // The run is played with and without the step sensor, because a phone that counts steps
        // has a second sign of movement. The expected paces are the same in both cases.
        if (countsSteps)
        {
            game.Host.SetFocus(false);
            game.Host.Phone.Grant("android.permission.ACTIVITY_RECOGNITION", true);
            game.Host.SetFocus(true);
        }
        Begin(speed: 14);
        game.Play(20);
        Assert.Equal((RunPace.Fast, RunPace.Fast), (Run.CurrentRun!.Speedometer.CurrentRunPace, PaceInFight));

        game.Host.Phone.LocationEnabled = false;
        game.Play(20);
        Assert.Equal((RunPace.Stopped, RunPace.Stopped), (Run.CurrentRun.Speedometer.CurrentRunPace, PaceInFight));
        Assert.Equal(0, Run.CurrentRun.Speedometer.DisplaySpeed.KilometersPerHour);

        game.Host.Phone.LocationEnabled = true;
        game.Host.Phone.Speed = 10;
        // The runner has moved on during the 20 seconds without location. If that gap were booked
        // as distance of a single second, the display would leap, so no reading may exceed the
        // true 10 km/h by more than 0.5.
        for (var second = 0; second < 10; second++)
        {
            game.Play(1);
            Assert.InRange(Run.CurrentRun.Speedometer.DisplaySpeed.KilometersPerHour, 0, 10.5);
        }
        Assert.Equal((RunPace.Fast, RunPace.Fast), (Run.CurrentRun.Speedometer.CurrentRunPace, PaceInFight));
    }

    [Theory]
    [InlineData(0, RunEndReason.Cheating_UnnaturalSpeedSlow)]
    [InlineData(34, RunEndReason.Cheating_UnnaturalSpeed)]
    public void Whom_the_speed_rule_removes_earns_nothing_more(int speed, RunEndReason reason)
    {
        // This has to come before the run begins, so that the rule is in force from its first
        // second.
        BootstrapperController.Instance.ProdPlayFabSharedSettings.TitleId = PlayFabSettings.TitleId; // the rule applies in production only
        Begin(speed);
        game.PlayUntil(() => !Run.IsRunning, 120);
        Assert.Equal(reason, Run.LastRunDetails!.RunEndReason);

        // What the player has is read right after the removal and again 300 seconds later. The
        // match may go on without the runner, but neither items nor experience may change.
        var earned = Earned();
        game.Play(300);
        Assert.Equal(earned, Earned());

        game.Press(speed == 0 ? "Back home" : "All right", until: "Find run");
        game.Play(1);
        // The selected tab is recognised by its colour. Exactly one tab may be pink, and it has to
        // be the one for Home.
        Assert.Equal("Home", SceneObject.FindAll<NavButtonAnimation>().Single(tab => tab.image.Color == tab.pink).panelName);
    }

    [Fact]
    public void The_countdown_to_a_removal_stays_at_zero_until_the_service_has_answered()
    {
        BootstrapperController.Instance.ProdPlayFabSharedSettings.TitleId = PlayFabSettings.TitleId;
        Begin(speed: 0);
        game.WaitFor("Still there?", 90);

        var shown = "";
        // Each step overwrites the text, so the value from the last frame before the run's end
        // remains. Single demands exactly one text such as 12s, a whole number followed by s, in
        // every frame. Going below zero would end in a text like -1s.
        for (; Run.IsRunning; game.Host.Step())
            shown = game.Host.Texts().Split('\n').Single(text => text.EndsWith('s') && int.TryParse(text[..^1], out _));

        Assert.Equal("0s", shown);
    }

    [Fact]
    public void After_a_removal_home_and_profile_show_what_the_run_has_earned()
    {
        // The profile is opened once before the run, so that its later figures cannot simply come
        // from a first load.
        game.Press("person", until: "Change name");
        game.PressBackUntil(() => game.Sees("Find run"));
        BootstrapperController.Instance.ProdPlayFabSharedSettings.TitleId = PlayFabSettings.TitleId;
        Begin(speed: 15);
        // At 15 km/h, 165 seconds make about 688 metres. That is 0.43 miles on the home screen and
        // 0.69 kilometres in the profile, hence the expected 0.4mi and a text that starts with
        // 0.6.
        game.Play(165);
        game.Host.Phone.Speed = 0;
        game.WaitFor("Back home", 150);
        game.Press("Back home", until: "Find run");

        Assert.True(game.Sees("0.4mi"), game.Host.Texts());
        var shown = PlayerController.Instance.Coins;
        // The coins are noted before this refresh. If they differ afterwards, home had been
        // showing an old balance.
        game.Host.Run(PlayerController.Instance.RefreshLocalPlayerInventory());
        Assert.Equal(PlayerController.Instance.Coins, shown);

        game.Press("person", until: "Change name");
        Assert.StartsWith("0.6", SceneObject.FindAll<StatisticsListItem>().Single(row => row.StatisticName.Text == "KILOMETERS").NumericValue.Text);
    }

    [Fact]
    public void A_tunnel_removes_nobody_from_a_run()
    {
        BootstrapperController.Instance.ProdPlayFabSharedSettings.TitleId = PlayFabSettings.TitleId;
        Begin(speed: 14);
        game.Play(20);

        // Without location the fight treats the runner as stopped, yet that is no proof of
        // standing still. After 100 seconds the run must go on and no warning may be shown.
        game.Host.Phone.LocationEnabled = false;
        game.Play(100);

        Assert.Equal((true, RunPace.Stopped, false), (Run.IsRunning, PaceInFight, game.Sees("Still there?")));
    }

    [Fact]
    public void A_runner_whose_program_was_stopped_has_stopped_in_the_fight()
    {
        Begin(speed: 14);
        game.Play(20);
        // The runner is read from the service's own match, since a stopped program cannot report
        // the pace that others see.
        var match = game.Served.Service.World.Matches.Open(
            new(game.Served.Service.World, PlayerController.Instance.Id!, new(0, 0)), PlayerCustomDataController.Instance.LastMatchID)!;
        var runner = match.FindPlayer(PlayerController.Instance.Id!)!.Character!;
        Assert.Equal(RunPace.Fast, runner.CurrentRunPace);

        game.StopProgram(seconds: 30);

        Assert.Equal(RunPace.Stopped, runner.CurrentRunPace);
        game.Play(8);
        Assert.Equal(RunPace.Fast, runner.CurrentRunPace);
    }

    [Fact]
    public void A_practice_run_goes_on_after_the_program_was_stopped()
    {
        BootstrapperController.Instance.ProdPlayFabSharedSettings.TitleId = PlayFabSettings.TitleId;
        game.Host.Phone.Speed = 10;
        MatchmakingController.Instance.SimulateLobby(Assets.Get<ContentDefinition>("missions/TheWeirRoad"), null);
        game.PlayUntil(() => Run.IsRunning, 60);
        game.Play(10);

        // A standstill of 100 seconds in a normal match would be enough for a warning. A practice
        // run must not count the time in which the program was stopped.
        game.StopProgram(seconds: 100);
        game.Play(2);

        Assert.Equal((true, false), (Run.IsRunning, game.Sees("Still there?")));
    }

    [Theory]
    [InlineData(-3600)]
    [InlineData(-30)]
    [InlineData(3600)]
    public void A_clock_that_is_set_during_the_run_costs_no_distance(int seconds)
    {
        Begin(speed: 12);
        game.Play(20);
        var before = Run.CurrentRun!.Speedometer.TotalDistance.Meters;

        game.SetClock(TimeSpan.FromSeconds(seconds));
        game.Play(30);
        // At 12 km/h, 30 seconds make 100 metres. The margin of 10 metres leaves no room for a gap
        // or a jump caused by the clock.
        Assert.InRange(Run.CurrentRun.Speedometer.TotalDistance.Meters - before, 90, 110);

        // Noticing that location is missing also depends on time, so it is checked once more under
        // the changed clock.
        game.Host.Phone.LocationEnabled = false;
        game.Play(20);
        Assert.Equal((RunPace.Stopped, RunPace.Stopped), (Run.CurrentRun.Speedometer.CurrentRunPace, PaceInFight));
    }

    private void Begin(int speed)
    {
        game.Host.Phone.Speed = speed;
        game.Host.Run(Run.CreateMatchedRun(game.Served.JoinMatch()));
        game.PlayUntil(() => Run.IsRunning, 30);
    }

    /// <summary>
    /// Kit describes what the client holds, so the inventory is refreshed first. The experience is
    /// read directly from the service's player record, on another thread while the test waits for
    /// it.
    /// </summary>
    private (string Kit, int Experience) Earned()
    {
        var id = PlayerController.Instance.Id!;
        game.Host.Run(PlayerController.Instance.RefreshLocalPlayerInventory());
        return (PlayedGame.Kit(), Task.Run(() => game.Served.Service.World.Players.Read(id, player => player.Account.Exp)).GetAwaiter().GetResult());
    }
}
