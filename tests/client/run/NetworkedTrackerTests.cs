/*
 * Drives the motion tracker of a matched run against a fake match server. Report feeds in GPS
 * fixes, the host's steps let the tracker send them, and Answer decides what the server replies.
 * The tests steer Answer through the shared fields for the clock, the refusals and the lost
 * updates, so these must be set before the samples are reported. Results are read from the
 * tracker, from the run or from the commands that the server has received.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Run;

namespace Trailvex.Client.Tests;

/// <summary>The motion tracker of a match, where the server computes distance and pace.</summary>
public sealed class NetworkedTrackerTests : IDisposable
{
    private readonly RunGame game = new();
    private readonly Queue<PlayFabErrorCode> refusals = [];
    private readonly FakeMatchServer server;
    private readonly List<RunPace> paces = [];
    private readonly IMotionTracker tracker;
    private readonly DateTimeOffset start = new(2026, 5, 1, 6, 0, 0, TimeSpan.Zero);
    private int? serverSecondsAhead;
    private int updatesToDrop;
    /// <summary>
    /// Answer writes this and the host's AwaitsService callback reads it; volatile lets a reader on
    /// another thread see the latest value.
    /// </summary>
    private volatile bool isAnswerLost;

    public NetworkedTrackerTests()
    {
        server = new(Answer);
        game.Host.Run(game.Run.CreateMatchedRun(server.Match));
        tracker = game.Run.CurrentRun!.Speedometer;
        game.Run.RunPaceChanged += paces.Add;
        game.Host.AwaitsService = () => (AwaitsAnswer && !isAnswerLost) || DownstreamService.Instance.IsConnecting; // otherwise both time out on a busy machine
    }

    private static bool AwaitsAnswer => DownstreamController.Instance.HasPendingCommands;

    public void Dispose()
    {
        // The run ends while its server still exists, and the game goes last because the run
        // belongs to it.
        game.Run.EndRun(RunEndReason.Quit_Lobby);
        server.Dispose();
        game.Dispose();
    }

    [Fact]
    public void The_run_reads_what_the_server_says()
    {
        Report(0);
        game.Host.StepUntil(() => tracker.TotalDistance.Kilometers > 0);

        Assert.Equal((RunPace.Fast, 12, true), (tracker.CurrentRunPace, tracker.ShortAverageSpeed.KilometersPerHour, tracker.IsOverspeed));
        Assert.Equal([RunPace.Stopped, RunPace.Fast], paces);
        // The paces are minutes per kilometre, made from the 8, 10 and 12 km/h in the answer to
        // the initialization: 60 / 10 = 6, 60 / 12 = 5 and 60 / 8 = 7.5.
        Assert.Equal((6, 5, 7.5f), (game.Run.NormalPace.Value, game.Run.FastPace.Value, game.Run.SlowPace.Value));
    }

    /// <summary>At most one fix is sent per second. Within ten seconds of the last, a fix is sent only if the distance exceeds both accuracy radii.</summary>
    [Fact]
    public void Fixes_that_come_too_soon_or_move_too_little_are_not_sent()
    {
        // The fix at 0.9 s comes too soon. The one at 1 s has moved 5.1 m, more than 5. Those at 2
        // and 10.9 s are 4.9 m from it, and the one at 3 s is 6.9 m away, less than its own radius
        // of 8. At 11 s ten seconds have passed, so distance no longer counts.
        Report(0);
        Report(0.9f, meters: 50);
        Report(1, meters: 5.1f);
        Report(2, meters: 10);
        Report(3, meters: 12, accuracy: 8);
        Report(10.9f, meters: 10);
        Report(11, meters: 10);

        // No frame has run between the reports, so the accepted fixes are expected together in the
        // first update.
        game.Host.StepUntil(() => server.Received<MotionTrackerUpdateCommand>().Length > 0);

        Assert.Equal([0, 1, 11], server.Received<MotionTrackerUpdateCommand>()[0].GpsCoordinates.Select(fix => (fix.TimeAtUpdate - start).TotalSeconds));
    }

    /// <summary>The phone's clock is wrong at first, or is set during the run. Null stands for a server that doesn't tell its time.</summary>
    [Theory]
    [InlineData(null, null)]
    [InlineData(-600, -600)]
    [InlineData(3600, 0)]
    [InlineData(0, -20)]
    public void Samples_are_sent_with_the_time_of_the_servers_clock(int? secondsAheadAtFirst, int? secondsAheadLater)
    {
        serverSecondsAhead = secondsAheadAtFirst;
        // The answer to the initialization already carries the time, so the first samples must be
        // shifted too.
        AssertShift(secondsAheadAtFirst, SendSamples(0));

        serverSecondsAhead = secondsAheadLater;
        SendSamples(10); // its answer tells the new time
        AssertShift(secondsAheadLater, SendSamples(20));

        // A lead may come out up to 5 s too low but not too high: for -600 the range is -605 to
        // -600. With null both bounds are 0, so the phone's own time must be sent unchanged.
        static void AssertShift(int? expected, double shift) => Assert.InRange(shift, expected - 5 ?? 0, expected ?? 0);

        double SendSamples(int seconds)
        {
            // The count before the report is the index of the first update that follows it.
            var before = server.Received<MotionTrackerUpdateCommand>().Length;
            Report(seconds);
            tracker.ReportStepCount(new(seconds, start.AddSeconds(seconds)));
            // Waiting for the answer as well makes sure that its server time is known before the
            // next samples are reported.
            game.Host.StepUntil(() => server.Received<MotionTrackerUpdateCommand>().Length > before && !AwaitsAnswer);
            var sent = server.Received<MotionTrackerUpdateCommand>()[before];
            Assert.Equal(sent.GpsCoordinates[0].TimeAtUpdate, sent.StepCounts[0].Timestamp);
            return (sent.GpsCoordinates[0].TimeAtUpdate - start).TotalSeconds - seconds;
        }
    }

    [Theory]
    [InlineData(PlayFabErrorCode.EventSinkNotFound, 2)]
    [InlineData(PlayFabErrorCode.PlayerNotInGame, 1)]
    [InlineData(PlayFabErrorCode.ServiceUnavailable, 1)]
    public void After_a_refusal_the_next_samples_are_sent(PlayFabErrorCode refusal, int initializations)
    {
        // Answer handles initializations before it looks at this queue, so the refusal meets the
        // first update.
        refusals.Enqueue(refusal);
        Report(0);
        // EventSinkNotFound makes the tracker initialize a second time; the other two refusals
        // don't.
        game.Host.StepUntil(() =>
            (server.Received<MotionTrackerUpdateCommand>().Length, server.Received<MotionTrackerInitializeCommand>().Length) == (1, initializations));
        game.Host.StepUntil(() => !AwaitsAnswer); // a refusal that stops the routine must come before the report that restarts it
        game.Host.Step(frames: 8);

        Report(10, meters: 100);
        game.Host.StepUntil(() => tracker.TotalDistance.Kilometers > 0);

        Assert.Equal(initializations, server.Received<MotionTrackerInitializeCommand>().Length);
        // A single fix means that the refused one is not sent again with the new one.
        Assert.Single(server.Received<MotionTrackerUpdateCommand>()[1].GpsCoordinates);
    }

    [Fact]
    public void After_a_reconnect_all_samples_are_sent_at_once_that_the_dead_connection_has_swallowed()
    {
        // The first update gets no answer. Answer then sets isAnswerLost, so the host stops
        // waiting for the service and its time can run on until the connection counts as
        // unhealthy.
        updatesToDrop = 1;
        Report(0);
        game.Host.StepUntil(() => DownstreamController.Instance.Health == ServerConnectionHealth.Unhealthy);
        Report(5, meters: 50);
        game.Host.StepUntil(() => DownstreamController.Instance.Health == ServerConnectionHealth.Healthy);
        Report(10, meters: 100);

        // Skips the swallowed update and expects its fix again, together with those at 5 and 10 s.
        // They may be spread over several updates, but a fix sent twice would overshoot 3 and
        // fail.
        game.Host.StepUntil(() => server.Received<MotionTrackerUpdateCommand>().Skip(1).Sum(update => update.GpsCoordinates.Count) == 3, limitSeconds: 2);
    }

    /// <summary>
    /// Metres divided by the earth's radius give an angle in radians. As just this one angle
    /// changes, two fixes lie as far apart as their metres differ: 10 and 5.1 give 4.9 m.
    /// </summary>
    private void Report(float seconds, float meters = 0, float accuracy = 5) => tracker.ReportGpsCoordinate(new(
        new AngleValue(meters / 6_371_000d), default, default, DistanceValue.FromMeters(accuracy), start.AddSeconds(seconds), "", false));

    /// <summary>
    /// Initializations are answered first, so losses and refusals strike later commands. Returning
    /// null leaves a command without an answer.
    /// </summary>
    private ServerCommandResult? Answer(BaseServerCommand command)
    {
        var time = serverSecondsAhead is { } seconds
            ? new Dictionary<string, object?> { [ServerCommandResult.ServerTimeKey] = game.Host.UtcNow.AddSeconds(seconds).ToUnixTimeMilliseconds() }
            : null;
        if (command is MotionTrackerInitializeCommand)
            return new ServerCommandResult<MotionTrackerInitializeResult>(new(new(8f), new(10f), new(12f)), time);
        // The counter falls with updates alone, since && skips it for other commands. Once it is
        // zero or below, nothing more is lost.
        isAnswerLost = command is MotionTrackerUpdateCommand && updatesToDrop-- > 0;
        if (isAnswerLost)
            return null;
        if (refusals.TryDequeue(out var refusal))
            return new ServerCommandResult(refusal, "No.", null);
        return new ServerCommandResult<MotionTrackerUpdateResult>(
            new MotionTrackerUpdateResult(new(1f), default, default, default, new(12f), new(12f), new(12f), TimeSpan.FromSeconds(1), RunPace.Fast), time);
    }
}
