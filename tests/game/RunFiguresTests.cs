/*
 * Moves a runner second by second and keeps its own account of distance and time to hold against
 * the run's summary. Begin starts a matched or a practice run, RunAt plays one second and adds it
 * to "meters" and "seconds", and OpenSummary reads the figures from the screen. Check compares
 * those with the test's account, and CompareWithService with the service's record. Time played
 * other than through RunAt is not in the account, so a run that is to be checked has to be driven
 * by it.
 */
using System.Globalization;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Server;

namespace Trailvex.Game.Tests;

/// <summary>Runs at changing speeds, with stops. The test adds up what the runner does, and compares it with the summary and the service's record.</summary>
public sealed class RunFiguresTests : IDisposable
{
    private const int SecondsAtEachSpeed = 20;
    /// <summary>
    /// Turns the distance into the expected step rate: 11 km/h is 183 m a minute, or about 241
    /// steps.
    /// </summary>
    private const double MetersPerStep = 0.762;

    private readonly PlayedGame game = PlayedGame.AtHome();
    private double meters;
    private int seconds;
    /// <summary>
    /// Stays null in a practice run, which then has no phase to end it and no record to compare.
    /// </summary>
    private Match? match;

    private static ActiveRunController Run => ActiveRunController.Instance;
    private ServerWorld World => game.Served.Service.World;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(true, false, 14, 11, 0, 4)]
    [InlineData(true, false, 12, 0, 0, 8, 3)]
    [InlineData(true, true, 14, 11, 0, 4)]
    [InlineData(false, false, 4, 0, 10, 16)]
    [InlineData(false, true, 13, 0, 7, 3)]
    public void The_summary_shows_the_whole_run(bool isMatched, bool countsSteps, params int[] speeds)
    {
        Begin(isMatched, countsSteps);

        // Stops at the match's settlement even if the phone still runs; without a match only
        // IsRunning decides. Each speed lasts 20 seconds and the list repeats: with 14, 11, 0, 4,
        // second 45 has index 2, a stop, and second 80 begins again at 14.
        while (Run.IsRunning && match is not { Phase: MatchPhase.Settlement or MatchPhase.Over })
            RunAt(speeds[seconds / SecondsAtEachSpeed % speeds.Length]);

        Check(countsSteps);
    }

    [Fact]
    public void Half_a_minute_without_a_signal_costs_a_runner_nothing()
    {
        Begin(isMatched: true, countsSteps: false);

        while (Run.IsRunning && match is not { Phase: MatchPhase.Settlement or MatchPhase.Over })
        {
            // Off for the 30 seconds from 60 to 89. RunAt goes on counting them, so Check demands
            // their distance as well.
            game.Host.Phone.Network = seconds is >= 60 and < 90 ? Reachability.None : Reachability.Carrier;
            RunAt(11);
        }

        Check(countsSteps: false);
    }

    [Fact]
    public void A_run_by_steps_counts_them_without_location_and_while_the_sensor_is_on()
    {
        game.Host.Phone.LocationEnabled = false;
        Begin(isMatched: true, countsSteps: true);

        while (Run.IsRunning)
        {
            // One long gap of 30 seconds and a short one of 3. RunAt adds no distance in them but
            // still counts the time, so the expected step rate falls.
            game.Host.Phone.MotionEnabled = seconds is not (>= 110 and < 140 or >= 160 and < 163);
            RunAt(11);
        }

        Check(countsSteps: true);
    }

    [Fact]
    public void A_run_that_ends_while_the_signal_is_away_lasts_as_long_as_the_mission()
    {
        Begin(isMatched: true, countsSteps: false);
        while (!Run.CurrentRun!.OutroObjectiveReceived)
            RunAt(11);

        // The signal goes once the last objective is known, so the phone hears of the end late.
        // Only the service's record is compared afterwards, since the phone may have run on for
        // longer than the mission.
        game.Host.Phone.Network = Reachability.None;
        for (var second = 0; second < 45; second++)
            RunAt(11);
        game.Host.Phone.Network = Reachability.Carrier;
        game.PlayUntil(() => !Run.IsRunning, 60);

        CompareWithService(OpenSummary());
    }

    private void Begin(bool isMatched, bool countsSteps)
    {
        if (countsSteps)
        {
            // The permission is granted out of focus, and the short walk lets the game take it up
            // before the indoor mode is set.
            game.Host.SetFocus(false);
            game.Host.Phone.Grant("android.permission.ACTIVITY_RECOGNITION", true);
            game.Host.SetFocus(true);
            game.Walk(2);
            PlayerCustomDataController.Instance.EnableIndoorMode = true;
        }
        if (isMatched)
        {
            game.OpenLobby();
            game.Press("START");
        }
        else
        {
            MatchmakingController.Instance.SimulateLobby(Assets.Get<ContentDefinition>("missions/TheWeirRoad"), null);
        }
        game.PlayUntil(() => Run.IsRunning, 60);
        // Opened only when the run is on, because LastMatchID has to be this run's.
        if (isMatched)
            match = World.Matches.Open(new(World, PlayerController.Instance.Id!, new(0, 0)), PlayerCustomDataController.Instance.LastMatchID);
    }

    private void RunAt(int speed)
    {
        game.Host.Phone.Speed = speed;
        game.Play(1);
        // One second at a speed in km/h: 11 adds 3.06 m. Nothing is added while the motion sensor
        // is off, as the game cannot see those steps.
        meters += game.Host.Phone.MotionEnabled ? speed / 3.6 : 0;
        seconds++;
    }

    private void Check(bool countsSteps)
    {
        var shown = OpenSummary();
        var time = TimeSpan.ParseExact(shown.Time, @"mm\:ss", CultureInfo.InvariantCulture).TotalSeconds;
        var kilometers = double.Parse(shown.Distance.Split(' ')[0], CultureInfo.InvariantCulture);
        Assert.InRange(time, seconds - 5, seconds + 5);
        // The 0.005 is half of the last digit shown. After 2000 m, anything from 1.935 to 2.025 km
        // passes.
        Assert.InRange(kilometers, meters / 1000 * 0.97 - 0.005, meters / 1000 * 1.01 + 0.005);

        // A run by steps shows steps per minute, any other the time per kilometer: 600 seconds
        // over 2 km are expected as 300 seconds, shown as 05'00''.
        var (pace, expected) = countsSteps
            ? (int.Parse(shown.Pace.Split(' ')[0], CultureInfo.InvariantCulture), meters / MetersPerStep / (seconds / 60.0))
            : (TimeSpan.ParseExact(shown.Pace, @"mm\'ss\'\'", CultureInfo.InvariantCulture).TotalSeconds, seconds / (meters / 1000));
        Assert.InRange(pace, expected * 0.97, expected * 1.03);
        CompareWithService(shown);
    }

    private (string Time, string Distance, string Pace, GetRunRewardsResponse? Record) OpenSummary()
    {
        game.Host.Phone.Speed = 0;
        game.WaitFor("Continue");
        var record = match == null ? null : game.Host.Run(RewardsController.Instance.GetRewardsForMatch(match.Id));
        game.Press("Continue", until: "Next");
        var texts = game.Host.Texts().Split('\n');
        return (Read("TIME: "), Read("DISTANCE: "), Read("AVG PACE: "), record);

        // Exactly one text may start with the label; none or two would throw.
        string Read(string label) => texts.Single(text => text.StartsWith(label, StringComparison.Ordinal))[label.Length..];
    }

    /// <summary>A practice run has no record.</summary>
    private static void CompareWithService((string Time, string Distance, string Pace, GetRunRewardsResponse? Record) shown)
    {
        if (shown.Record is not { } record)
            return;
        Assert.Equal((shown.Time, shown.Distance), ($"{record.PlayTime:mm\\:ss}", FormattableString.Invariant($"{record.TotalDistanceKm:0.00} KM")));
        // The average has to follow from the other two figures: 2 km in 10 minutes are 12 km/h.
        Assert.Equal(record.TotalDistanceKm / record.PlayTime.TotalHours, record.AvgSpeedKmPerHr, 0.01);
    }
}
