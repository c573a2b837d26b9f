namespace Trailvex.Engine;

/// <summary>Runs the game in a window, from its first scene until it quits.</summary>
public sealed class GameHost(IHostWindow window, IAudioOutput audio)
{
    private const double LastWorkSeconds = 2;

    private readonly List<InputEvent> events = [];
    private readonly IdleCollector collector = new();

    /// <summary>Starts on the thread pool what the first frames need. Call it before opening the window, which mostly waits for the desktop.</summary>
    public static void Preload()
    {
        var store = Assets.Store;
        Task.Run(() =>
        {
            LogSetup.WarmUp();
            store.ReadAhead();
        }).Forget();
    }

    public void Run(string firstScene, TimeProvider time)
    {
        if (Device.App == null)
            throw new InvalidOperationException($"The game has no phone yet: call {nameof(Device)}.{nameof(Device.Fill)} first.");
        using var loop = new GameLoop(time, window);
        using var here = loop.Enter();
        try
        {
            RunUntilQuit(loop, firstScene);
        }
        catch (Exception e)
        {
            // The runtime's own report would come too late: disposing the loop closes the log.
            Device.Analytics.ReportUncaught(e);
            throw;
        }
    }

    private void RunUntilQuit(GameLoop loop, string firstScene)
    {
        var pace = new FramePace(loop);
        SoundEngine.Start(audio);
        Scenes.LoadAsync(firstScene);
        while (!loop.MustQuit)
            RunFrame(loop, pace);
        loop.BeginQuit();
        var end = loop.Clock.Elapsed.TotalSeconds + LastWorkSeconds;
        while (loop.HasLastWork && loop.Clock.Elapsed.TotalSeconds < end)
            RunFrame(loop, pace);
    }

    private void RunFrame(GameLoop loop, FramePace pace)
    {
        events.Clear();
        // Batch the many events of a moving mouse into one frame.
        do
            events.AddRange(window.WaitForInput(events.Count == 0 ? pace.SecondsToWait() : FramePace.Fast - loop.Clock.FrameAge.TotalSeconds));
        while (events.Count > 0 && loop.Clock.FrameAge.TotalSeconds < FramePace.Fast);
        loop.Events = events;
        Callback.Run(loop.RunFrame);
        pace.FrameDone(events.Count > 0 || loop.HasDrawn);
        if (pace.IsStill)
            collector.CollectIfDue();
    }
}
