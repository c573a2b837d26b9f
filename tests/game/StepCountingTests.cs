/*
 * Follows steps from the phone's sensor through the displayed total to the score that the service
 * holds. Each test starts at home with the sensor permission just granted, then compares three
 * readings: Sensor, Shown and Score. Shown may run ahead of Score, because samples are stored
 * first and uploaded later. The tests stretch that gap with lost focus, outages, lost answers,
 * restarts and midnight, and check that the readings agree again afterwards.
 */
using RaduruvUvava.NativeStepTracking;
using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Player;

namespace Trailvex.Game.Tests;

/// <summary>Step counting from the phone's sensor, through the local store and upload, to the service's score.</summary>
public sealed class StepCountingTests : IDisposable
{
    private readonly PlayedGame game = PlayedGame.AtHome();

    /// <summary>The player allows the counting on the phone's settings page and comes back.</summary>
    public StepCountingTests()
    {
        // The permission changes while the game has no focus, so the client can notice it only
        // when the focus returns. The field initializer has already brought the game home by the
        // time this body runs.
        game.Host.SetFocus(false);
        game.Host.Phone.Grant("android.permission.ACTIVITY_RECOGNITION", true);
        game.Host.SetFocus(true);
        game.Walk(2);
    }

    private static StepCounterController Counter => StepCounterController.Instance;
    private static int Shown => DataStore.Get<int>(DataPaths.StepCountingTotalSteps);
    private static int Sensor => NativeStepTrackingController.Instance!.CurrentStepCount;
    /// <summary>
    /// The score is fetched anew each time, since a cached event would hide whether an upload has
    /// arrived.
    /// </summary>
    private int Score => game.Host.Run(EventsController.Instance.GetDailyStepsEventAsync(ignoreCache: true))!.Score;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Steps_show_at_once_and_are_registered_by_the_batch_or_after_ten_minutes()
    {
        // The sensor may have counted before the game began to. The difference stays the same as
        // long as each new step is shown, so Sensor - offset is the expected total throughout the
        // test.
        var offset = Sensor - Shown;
        game.Walk(30);
        Assert.Equal((Sensor - offset, 0), (Shown, Score));

        game.Walk(30);
        // After about a minute of walking one batch has been registered, while the latest steps
        // still wait. The score is therefore at least 100 but below the displayed total.
        Assert.InRange(Score, 100, Shown - 1);
        game.Skip(TimeSpan.FromMinutes(10));
        Assert.Equal((Sensor - offset, Sensor - offset), (Shown, Score));
    }

    [Fact]
    public void The_count_never_falls_however_fast_the_player_runs()
    {
        game.Host.Phone.Speed = 20;
        // The iterator copies Shown into before after each pass, so every second is compared with
        // the one before it. The first pass compares with 0.
        for (int second = 0, before = 0; second < 110; second++, before = Shown)
        {
            game.Play(1);
            Assert.InRange(Shown, before, int.MaxValue);
        }
        Assert.True(Score > 0);
    }

    [Fact]
    public void Without_the_focus_a_sample_is_taken_every_minute()
    {
        var offset = Sensor - Shown;
        game.Host.SetFocus(false);
        game.Walk(130);
        Assert.Equal(0, Score);
        game.Host.Run(Counter.SendCollectedStepCountSamplesToTheServerAsync());
        // Samples taken once a minute leave the steps since the last one out of the upload. Of 130
        // seconds of walking, at least 250 steps must have arrived and at least 15 must still be
        // missing.
        Assert.InRange(Score, 250, Sensor - offset - 15);

        game.Host.SetFocus(true);
        game.Play(2);
        Assert.Equal(Sensor - offset, Shown);
    }

    [Fact]
    public void A_session_that_ends_during_the_restart_s_last_upload_does_not_quit_the_game()
    {
        game.Walk(10);
        // Holding the line keeps the restart's last upload unanswered, so that the forced logout
        // arrives in the middle of it. Only then is the line released, and the game has to reach
        // the screen for a new user.
        game.Line.Hold();
        BootstrapperController.Instance.Restart();
        game.Play(1);
        AuthenticationManagementController.Instance.LogoutAndRestartAsync(forcedLogout: true).Forget();
        game.Play(1);
        game.Line.Release();

        game.WaitFor("New User");
    }

    [Fact]
    public void Counting_goes_on_past_midnight_also_when_the_events_are_fetched_just_before()
    {
        var midnight = new DateTimeOffset(Time.UtcNow.Date.AddDays(1), TimeSpan.Zero);
        game.SkipTo(midnight.AddSeconds(-70));
        game.Walk(60);
        Assert.True(Score > 0);

        game.SkipTo(midnight.AddSeconds(-0.9));
        // This waits until the client holds the event that starts at midnight although the old day
        // still has a fraction of a second left. That is the order of events under test.
        game.Host.StepUntil(() => StepCounterController.stepsEventDetail?.StartTimeUtc == midnight);
        game.SkipTo(midnight.AddSeconds(1));
        game.Play(2);
        // The new day counts from zero, so this reading takes the role that the offset has in the
        // other tests.
        var atMidnight = Sensor;
        game.Walk(20);
        Assert.Equal(Sensor - atMidnight, Shown);
        game.Skip(TimeSpan.FromMinutes(10));
        Assert.Equal(Sensor - atMidnight, Score);
    }

    [Fact]
    public void A_game_that_is_killed_before_it_hears_the_answer_loses_no_sample_and_counts_none_twice()
    {
        game.Walk(20);
        // The upload reaches the service but its answer is lost. The client cannot tell that the
        // samples were registered, which the score of at least 1 below proves.
        game.Line.Losses.Enqueue(PlayFabErrorCode.InvalidParams);
        game.Host.Run(Counter.SendCollectedStepCountSamplesToTheServerAsync());
        game.Walk(10);
        var stored = Shown;
        Assert.InRange(Score, 1, stored - 1);

        // The next start finds the file without a last upload, and the phone's counter has restarted.
        Counter.BeginStepCounting();
        // The first reading after the counter's restart is only a baseline. From 2 to 5 are three
        // steps and from 5 to 9 are four, so the stored total grows by 7 and not by 9.
        foreach (var count in (int[])[2, 5, 9])
        {
            NativeStepTrackingController.Instance!.OnStepCountReceivedHandler($"{count}");
            game.Play(2);
        }

        game.Skip(TimeSpan.FromMinutes(10));
        Assert.Equal((stored + 7, stored + 7), (Shown, Score));
    }

    [Fact]
    public void Steps_of_an_outage_are_registered_afterwards_and_a_restart_uploads_the_rest()
    {
        var offset = Sensor - Shown;
        game.Served.StopService();
        game.Walk(100);
        game.Served.RestartService();
        game.Walk(60);
        Assert.True(game.Sees("Find run"));

        // The 60 seconds after the outage may leave steps that no batch has taken yet. The restart
        // has to upload them, since the final comparison allows no difference and no ten minutes
        // are skipped.
        game.Restart();
        game.WaitFor("Not now");
        Assert.Equal((Sensor - offset, Sensor - offset), (Shown, Score));
    }
}
