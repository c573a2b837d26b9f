/*
 * Checks how queued analytics events are batched, retried, aged and thinned out on their way to
 * the backend. An AnalyticsStage records every upload attempt with its time and batch, and its
 * Refusal makes uploads fail for as long as a test needs. Time passes only where a test plays
 * seconds, runs a task to its end or moves the host's clock.
 */
using Trailvex.Client.Host;

namespace Trailvex.Client.Tests;

public sealed class AnalyticsQueueTests : IDisposable
{
    private readonly AnalyticsStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Full_batches_leave_at_once_and_the_rest_after_half_a_minute()
    {
        // 450 events make two full batches of 200, and the other 50 must wait until 30 seconds
        // have passed, between the two Play calls.
        stage.Queue(Enumerable.Range(0, 450).Select(number => $"event {number}"));

        stage.Play(29);
        Assert.Equal([200, 200], stage.Attempts.Select(attempt => attempt.Batch.Count));
        stage.Play(3);

        Assert.Equal(Enumerable.Range(0, 450).Select(number => $"event {number}"), stage.Arrived);
        Assert.Equal("report_active_status", Assert.Single(stage.Backend.Events).Name);
    }

    [Theory]
    [InlineData(30u, 30)]
    [InlineData(0u, 5)]
    [InlineData(null, 5)]
    public void Every_failed_attempt_is_followed_by_a_wait(uint? retryAfter, int wait)
    {
        stage.Refusal = new() { RetryAfterSeconds = retryAfter };
        var start = stage.Host.UtcNow;
        stage.Queue("one");

        // Three attempts are made and a wait follows the last one too: with 30 seconds they fall
        // at 0, 30 and 60, and the task ends at 90. The limit of 100 leaves room for that.
        stage.Host.Run(stage.Analytics.FlushAsync(true), limitSeconds: 100);

        Assert.Equal([0, wait, 2 * wait], stage.Attempts.Select(attempt => (int)(attempt.Time - start).TotalSeconds));
        Assert.Equal(3 * wait, (int)(stage.Host.UtcNow - start).TotalSeconds);
    }

    [Fact]
    public void A_push_that_gives_up_puts_its_recent_events_behind_the_newer_ones()
    {
        stage.Refusal = new();
        stage.Queue("stale");
        stage.Host.UtcNow += TimeSpan.FromHours(24);
        stage.Queue("recent");
        // The push is started but not yet run to its end, so "newer" is queued while the two older
        // events are out. When the push gives up, "stale" is over 24 hours old and is dropped, and
        // "recent" goes back in behind "newer".
        var flush = stage.Analytics.FlushAsync(true);
        stage.Queue("newer");
        stage.Host.Run(flush);

        stage.Refusal = null;
        stage.Analytics.Flush();

        Assert.Equal(["newer", "recent"], stage.Arrived);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nothing_goes_out_under_the_next_player(bool isPushRunning)
    {
        stage.Refusal = new();
        stage.Queue("ada's first");
        if (isPushRunning)
            stage.Analytics.Flush();
        BackendClient.Session = null;
        stage.Analytics.LoggedOutHandler();
        stage.Host.Run(stage.Analytics.Dispose());

        // Uploads succeed from here on, so an event of ada's that was still queued or being
        // retried would show up in Arrived.
        stage.Refusal = null;
        stage.LogIn("ben");
        stage.Queue("ben's first");
        stage.Play(60);

        Assert.Equal(["ben's first"], stage.Arrived);
    }

    [Fact]
    public void Run_statuses_are_thinned_out_until_the_run_is_completed()
    {
        for (var second = 1; second <= 15; second++)
            stage.Analytics.BattleRunStatusFixedIntervalHandler(new() { TimeElapsed = TimeSpan.FromSeconds(second), RunLength = TimeSpan.FromSeconds(14) });

        stage.Analytics.Flush();

        var elapsed = stage.Attempts.Single().Batch.Select(status => BaseJsonObject.FromJson<BattleRunStatusDetail>(status.PayloadJSON!)!.TimeElapsed.Seconds);
        // Below the run length of 14 seconds only 6 and 12 get through. From 14 on nothing is held
        // back, so 15 follows after a single second.
        Assert.Equal([6, 12, 14, 15], elapsed);
    }

    [Fact]
    public void A_reminder_is_reported_with_its_time_in_UTC_and_waits_for_the_next_push()
    {
        stage.Host.Zone = TimeZoneInfo.CreateCustomTimeZone("east", TimeSpan.FromHours(2), null, null);
        var notification = stage.Host.AllowNotifications().CreateNotification();
        (notification.Id, notification.DeliveryTime) = (7, new DateTime(2031, 3, 5, 18, 30, 0));

        stage.Analytics.LocalNotificationScheduled(new(notification));
        Assert.Empty(stage.Attempts);
        // This call brings on the push, whose batch must hold the reminder alone. Its local time
        // of 18:30 in a zone two hours ahead becomes 16:30 UTC.
        stage.Analytics.SawCrossPromo();

        Assert.StartsWith(
            """{"Notification":7,"Platform":11,"ScheduledDeliveryTime":"2031-03-05T16:30:00.000Z","ClientApplicationVersion":""",
            Assert.Single(stage.Attempts.Single().Batch).PayloadJSON);
    }
}
