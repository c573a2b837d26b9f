using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Trailvex.Engine;

/// <summary>
/// The game without a window, without a sound device, and with a clock that only moves when the test steps it.
/// </summary>
public sealed partial class TestHost : IDisposable
{
    private const double SecondsForAnswers = 0.02;
    private const double AnswerTimeoutSeconds = 30;
    private const float SecondsInFrame = 0.25f;

    private readonly HandClock clock = new();
    private readonly List<InputEvent> events = [];
    private readonly LogTail log = new();
    private readonly List<string> opened = [];
    private readonly string folder = Directory.CreateTempSubdirectory("trailvex-").FullName;
    private readonly NoWindow window;
    private readonly GameLoop loop;
    private readonly FrameContext.ContextScope here;

    public TestHost(int width = 540, int height = 1170)
    {
        TestDefaults.Apply();
        window = new(width, height);
        loop = new(clock, window);
        here = loop.Enter();
        Device.Fill(Phone, new TestApp(folder, opened), new(Phone, folder));
    }

    public SimulatedPhone Phone { get; } = new();

    /// <summary>Addresses and folders that the game has handed to the system.</summary>
    public IReadOnlyList<string> Opened => opened;

    /// <summary>The clock's current time. Setting it jumps the date without advancing frame time.</summary>
    public DateTimeOffset UtcNow
    {
        get => clock.GetUtcNow();
        set => clock.Origin += value - clock.GetUtcNow();
    }

    public TimeZoneInfo Zone
    {
        get => clock.Zone;
        set => clock.Zone = value;
    }

    /// <summary>Returns whether a request to the service is pending. The game's clock is paused meanwhile, so that a busy machine causes no timeouts.</summary>
    public Func<bool>? AwaitsService { get; set; }

    /// <summary>Runs frames of the given length. Pending service requests are awaited before the clock advances.</summary>
    public void Step(float seconds = SecondsInFrame, int frames = 1)
    {
        using var main = loop.Enter();
        for (var i = 0; i < frames; i++)
        {
            if (seconds > 0 && AwaitsService?.Invoke() == true)
                WaitForAnswers();
            RunFrame(seconds);
        }
    }

    /// <summary>Steps until the condition is true, yielding a little real time for the local service to respond.</summary>
    public void StepUntil(Func<bool> test, float limitSeconds = 60)
    {
        using var main = loop.Enter();
        var end = loop.Clock.Elapsed + TimeSpan.FromSeconds(limitSeconds);
        var secondsLeft = AnswerTimeoutSeconds;
        while (!test())
        {
            if (loop.Clock.Elapsed >= end)
                throw Failure($"What the test waits for has not come true within {limitSeconds} s.");
            secondsLeft = AwaitsService?.Invoke() == true ? secondsLeft - SecondsForAnswers : AnswerTimeoutSeconds;
            if (!loop.HasPostedWork)
                window.WaitForInput(SecondsForAnswers);
            RunFrame(secondsLeft is > 0 and < AnswerTimeoutSeconds ? 0 : SecondsInFrame);
        }
    }

    /// <summary>Waits in real time, with the game's clock paused, until the condition is true. Throws on timeout.</summary>
    public void WaitForService(Func<bool> test, [CallerArgumentExpression(nameof(test))] string what = "")
    {
        using var main = loop.Enter();
        var start = Stopwatch.GetTimestamp();
        while (!test())
        {
            if (Stopwatch.GetElapsedTime(start).TotalSeconds > AnswerTimeoutSeconds)
                throw Failure($"Waited {AnswerTimeoutSeconds} s of real time in vain for: {what}");
            if (!loop.HasPostedWork)
                window.WaitForInput(SecondsForAnswers / 10);
            Step(0);
        }
    }

    /// <summary>Steps until the task has ended. Its failure is thrown here.</summary>
    public void Run(FrameTask task, float limitSeconds = 60)
    {
        StepUntil(() => task.IsCompleted, limitSeconds);
        task.GetAwaiter().GetResult();
    }

    public T Run<T>(FrameTask<T> task, float limitSeconds = 60)
    {
        Run((FrameTask)task, limitSeconds);
        return task.GetAwaiter().GetResult();
    }

    /// <summary>Simulates the window losing or regaining focus.</summary>
    public void SetFocus(bool focused) => Send(InputEvent.Focus(focused));

    /// <summary>
    /// Turns local notifications on, as a player's consent does, but lets the phone show no banner that could cover a button.
    /// A scene without a manager gets one.
    /// </summary>
    public GameNotificationsManager AllowNotifications()
    {
        using var main = loop.Enter();
        Phone.Grant(PhonePermissions.Notifications, false);
        if (SceneObject.FindAny<GameNotificationsManager>() is not { } manager)
        {
            manager = new SceneObject(nameof(GameNotificationsManager)).AddComponent<GameNotificationsManager>();
            SceneObject.KeepAcrossScenes(manager.SceneObject);
        }
        if (!manager.Initialized)
            manager.Initialize();
        return manager;
    }

    /// <summary>Gives the window another size, in pixels.</summary>
    public void Resize(int width, int height)
    {
        window.PixelSize = new(width, height);
        Step(0);
    }

    private void WaitForAnswers() => WaitForService(() => !AwaitsService!(), "the service's answers");

    private void RunFrame(float seconds)
    {
        clock.Advance(Exactly(seconds));
        loop.Events = events;
        loop.RunFrame();
        events.Clear();
    }

    /// <summary>Converts without float error: 0.1f gives exactly 100 ms.</summary>
    private static TimeSpan Exactly(float seconds) => TimeSpan.FromTicks((long)Math.Round((decimal)seconds * TimeSpan.TicksPerSecond));

    /// <summary>Quits the game as a player would, and waits for its quit callbacks.</summary>
    public void Dispose()
    {
        if (GameLoop.Main != loop)
            return;
        using (loop.Enter())
        {
            loop.BeginQuit();
            for (var i = 0; i < 8 && loop.HasLastWork; i++)
            {
                if (!loop.HasPostedWork)
                    window.WaitForInput(SecondsForAnswers);
                RunFrame(SecondsInFrame);
            }
            loop.Dispose();
        }
        canvas?.Dispose();
        log.Dispose();
        here.Dispose();
        Directory.Delete(folder, recursive: true);
    }
}
