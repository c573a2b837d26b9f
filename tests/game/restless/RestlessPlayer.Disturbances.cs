using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Run;

namespace Trailvex.Game.Tests;

// Disturbances during play: clock jumps, a line as a phone has it, lost location or focus, and restarts.
internal sealed partial class RestlessPlayer
{
    private bool hasFocus = true;

    /// <summary>The line has been bad since the last check.</summary>
    private bool hadBadLine;

    private bool IsDisturbed => !hasFocus || Host.Phone.Network == Reachability.None || !Host.Phone.LocationEnabled;

    private static bool HasSocket =>
        DownstreamController.Instance is { IsConnectionMaintenanceActive: true } or { Health: ServerConnectionHealth.EstablishingConnection };

    private void Disturb() => Pick<Action>(
    [
        JumpClock, JumpClock, DropSignal, LoseSignalAtWorstMoment, LoseSignalAtWorstMoment, DropLocation, LoseFocus, LoseFocus, Restart, LoseAnswer,
        ChangeLine, ChangeLine, KillSocket, ChangeSpeed, ChangeSpeed,
    ])();

    private void Calm()
    {
        Note("signal, location and focus are back");
        journal.Provoked.Expect(); // the game takes a frame to notice
        var wasAway = !hasFocus || !Host.Phone.LocationEnabled; // switching location back on means leaving the app
        if (Host.Phone.Network == Reachability.None)
            journal.Provoked.NoteSignalReturn();
        (Host.Phone.Network, Host.Phone.LocationEnabled) = (Reachability.Carrier, true);
        if (wasAway)
            Host.SetFocus(hasFocus = true);
    }

    /// <summary>Lands a few seconds before or after the boundary, so that some boundaries pass during play.</summary>
    private void JumpClock() => JumpTo(Pick(Boundaries()).AddSeconds(random.Next(-5, 5)));

    /// <summary>When a day, a week or a month begins, the missions rotate, or an event ends.</summary>
    private DateTimeOffset[] Boundaries()
    {
        var today = new DateTimeOffset(Host.UtcNow.UtcDateTime.Date, TimeSpan.Zero);
        var midnight = today.AddDays(1);
        var morning = today.AddHours(Host.UtcNow.Hour < 8 ? 8 : 32);
        var monday = today.AddDays(7 - ((int)today.DayOfWeek + 6) % 7);
        var month = today.AddDays(1 - today.Day).AddMonths(1);
        var rotation = today.AddHours(Host.UtcNow.Hour / 4 * 4 + 4);
        var eventEnds = (EventsController.Instance.CurrentEvents ?? []).Select(detail => detail.EndTimeUtc).Where(end => end > Host.UtcNow);
        return [midnight, midnight, morning, morning, monday, month, rotation, eventEnds.Append(midnight).Min()];
    }

    private void JumpTo(DateTimeOffset time)
    {
        // a match or party would simulate the skipped time on its own thread
        if (time <= Host.UtcNow || HasSocket)
            return;
        Note($"the clock jumps to {time:u}");
        game.SkipTo(time);
        journal.Provoked.NoteClockJump(time);
    }

    /// <summary>The signal is away for some seconds while a run ends, or while a <see cref="Boundaries">boundary</see> passes.</summary>
    private void LoseSignalAtWorstMoment()
    {
        if (ActiveRunController.Instance.IsRunning)
            AwaitRunEnd();
        else
            JumpTo(Pick(Boundaries()).AddSeconds(-2));
        DropSignal();
        game.PlayFrames(random.Next(2, 30) * FramesPerSecond);
        Calm();
    }

    private void AwaitRunEnd()
    {
        Note("run until the end is near");
        for (var frame = 0; frame < 300 * FramesPerSecond && ActiveRunController.Instance.CurrentRun is { } run; frame++)
        {
            if (run.RunLength - run.TimeElapsed < TimeSpan.FromSeconds(3))
                return;
            game.PlayFrames(1);
        }
    }

    private void DropSignal()
    {
        Note("the signal drops");
        Host.Phone.Network = Reachability.None;
        hadBadLine = true;
    }

    private void DropLocation()
    {
        Note("location is switched off");
        Host.Phone.LocationEnabled = false;
    }

    private void LoseFocus()
    {
        Note("the window loses focus");
        Host.SetFocus(hasFocus = false);
    }

    private void Restart()
    {
        Note("the game restarts");
        if (ActiveRunController.Instance is { IsInRun: true } run)
            run.EndRun(RunEndReason.Quit_Running_With_Error); // as every restart in the game does first
        BootstrapperController.Instance.Restart();
        for (var frame = 0; frame < MaxSecondsLocked * FramesPerSecond && BootstrapperController.Instance.IsRestarting; frame++)
            game.PlayFrames(1); // in the game an error panel covers the old screens meanwhile
    }

    private void LoseAnswer()
    {
        Note("the next answer is lost");
        game.Line.Losses.Enqueue(PlayFabErrorCode.CloudScriptAzureFunctionsHTTPRequestError);
        hadBadLine = true;
    }

    private void ChangeLine()
    {
        (line.MaxLatency, line.LossRate) = (TimeSpan.FromSeconds(Pick([0, 0.5, 3, 15])), Pick([0, 0, 0.1, 0.3]));
        hadBadLine = true;
        Note($"answers take up to {line.MaxLatency.TotalSeconds} s, and {line.LossRate:P0} of them get lost");
    }

    private void KillSocket()
    {
        Note("the socket dies silently");
        if (rooms?.Die() == true)
            journal.Provoked.NoteDeadSocket();
        hadBadLine = true;
    }

    private void ChangeSpeed()
    {
        Host.Phone.Speed = Pick([0, 6, 10, 10, 14, 40]);
        Note($"run at {Host.Phone.Speed} km/h");
    }
}
