using Trailvex.Client.Host;
using Trailvex.Client.Run;

namespace Trailvex.Game.Tests;

// Disturbances during play: clock jumps, lost signal, location or focus, restarts, lost responses and latency.
internal sealed partial class RestlessPlayer
{
    private bool hasFocus = true;

    private bool IsDisturbed => !hasFocus || Host.Phone.Network == Reachability.None || !Host.Phone.LocationEnabled;

    private static bool HasSocket =>
        DownstreamController.Instance is { IsConnectionMaintenanceActive: true } or { Health: ServerConnectionHealth.EstablishingConnection };

    private void Disturb() => Pick<Action>(
        [JumpClock, JumpClock, DropSignal, DropLocation, LoseFocus, LoseFocus, Restart, LoseAnswer, ChangeLatency, ChangeLatency, ChangeSpeed, ChangeSpeed])();

    private void Calm()
    {
        Note("signal, location and focus are back");
        journal.Provoked.Expect(); // the game takes a frame to notice
        var wasAway = !hasFocus || !Host.Phone.LocationEnabled; // switching location back on means leaving the app
        (Host.Phone.Network, Host.Phone.LocationEnabled) = (Reachability.Carrier, true);
        if (wasAway)
            Host.SetFocus(hasFocus = true);
    }

    /// <summary>Lands a few seconds before or after the boundary, so that some boundaries pass during play.</summary>
    private void JumpClock()
    {
        var today = new DateTimeOffset(Host.UtcNow.UtcDateTime.Date, TimeSpan.Zero);
        var midnight = today.AddDays(1);
        var morning = today.AddHours(Host.UtcNow.Hour < 8 ? 8 : 32);
        var monday = today.AddDays(7 - ((int)today.DayOfWeek + 6) % 7);
        var month = today.AddDays(1 - today.Day).AddMonths(1);
        var time = Pick([midnight, midnight, morning, morning, monday, month]).AddSeconds(random.Next(-5, 5));
        // a match or party would simulate the skipped time on its own thread
        if (time <= Host.UtcNow || HasSocket)
            return;
        Note($"the clock jumps to {time:u}");
        game.SkipTo(time);
        journal.Provoked.NoteClockJump(time);
    }

    private void DropSignal()
    {
        Note("the signal drops");
        Host.Phone.Network = Reachability.None;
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
    }

    private void ChangeLatency()
    {
        line.MaxLatency = TimeSpan.FromSeconds(Pick([0, 0.5, 3]));
        Note($"answers take up to {line.MaxLatency.TotalSeconds} s");
    }

    private void ChangeSpeed()
    {
        Host.Phone.Speed = Pick([0, 6, 10, 10, 14, 40]);
        Note($"run at {Host.Phone.Speed} km/h");
    }
}
