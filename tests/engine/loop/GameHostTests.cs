/*
 * Runs the real GameHost loop against a fake window, silent audio and a simulated phone. Play
 * stores the test's actions in the static script, and the "Guest house" scene applies them to its
 * Guest component when the host builds it. Guest starts the action, and Play's wrapper quits the
 * app afterwards, which ends the loop. The window advances a hand-driven clock by each requested
 * wait, so long delays take little real time and the recorded waits show the frame rate.
 */
using System.Numerics;
using SkiaSharp;

namespace Trailvex.Engine.Tests;

public sealed class GameHostTests
{
    /// <summary>
    /// Static because the scene method is static; Play clears it at the start of each run.
    /// </summary>
    private static readonly List<string> story = [];
    private static Action<Guest> script = _ => { };

    [Scene("Guest house")]
    private static Element GuestHouse()
    {
        var root = new SceneObject("house");
        script(root.AddComponent<Guest>());
        return new(root);
    }

    [Fact]
    public void A_still_screen_rests_and_wakes_for_what_happens()
    {
        var window = new Window();
        Play(window, async () =>
        {
            await FrameTask.Delay(2000);
            window.Waits.Clear();
            await FrameTask.Delay(1000);
            // A still screen runs at about ten frames in this second.
            Assert.InRange(window.Waits.Count, 9, 12);

            Loop.Post(() => story.Add("posted"));
            window.Waits.Clear();
            await FrameTask.NextFrame();
            // Posted work makes the next wait 0 seconds, so it is not held up by the resting rate.
            Assert.Equal([0], window.Waits);

            UiFrame.RequestDraw();
            await FrameTask.Delay(2000);
            window.Waits.Clear();
            UiFrame.RequestDraw();
            await FrameTask.Delay(400);
            // After a draw request the loop runs at full rate: 0.4 s at 60 frames a second is 24
            // waits.
            Assert.InRange(window.Waits.Count, 23, 26);
        });
        Assert.Equal(["posted", "quit"], story);
    }

    [Fact]
    public void The_end_waits_for_work_begun_in_the_quit_callback_but_not_for_ever()
    {
        // A default FrameTask counts as completed, so the app quits at once. The loop then keeps
        // running frames for the half second of the quit callback, with IsPlaying already false.
        Play(new(), () => default, async () =>
        {
            await FrameTask.Delay(500);
            story.Add(Loop.IsPlaying ? "playing" : "saved");
        });
        Assert.Equal(["quit", "saved"], story);
        // A whole day of work is abandoned, so "quit" is the only entry.
        Play(new(), () => default, () => FrameTask.Delay(TimeSpan.FromDays(1)));
        Assert.Equal(["quit"], story);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_exception_that_ends_the_loop_is_logged_while_crash_reports_are_on(bool reports)
    {
        var window = new Window();
        using var log = new EngineLogTail();

        Assert.Throws<IOException>(() => Play(window, () =>
        {
            Device.Analytics.ReportUncaughtExceptionsAsFatal = reports;
            // The next WaitForInput throws inside the loop itself, outside the guest's action, so
            // the exception leaves Run.
            window.Failure = new IOException("The display is gone.");
            return FrameTask.NextFrame();
        }));

        Assert.Equal(reports, log.Texts.Exists(text => text.Contains("An uncaught exception ends the program.")));
    }

    private static void Play(Window window, Func<FrameTask> act, Func<FrameTask>? atQuit = null)
    {
        story.Clear();
        Exception? failure = null;
        script = guest => (guest.Act, guest.AtQuit) = (Run, atQuit);
        var folder = Directory.CreateTempSubdirectory("trailvex-").FullName;
        var phone = new SimulatedPhone();
        Device.Fill(phone, new(folder, folder), new(phone, folder));
        try
        {
            new GameHost(window, new Silence()).Run("Guest house", window.Clock);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }

        // Exceptions of the action are caught inside the loop so that Quit is still reached. They
        // are thrown here, after the loop has ended, or a failed assertion would go unnoticed.
        if (failure != null)
            throw failure;

        async FrameTask Run()
        {
            try
            {
                await act();
            }
            catch (Exception error)
            {
                failure = error;
            }
            Device.App.Quit();
        }
    }

    private sealed class Guest : Component
    {
        public Func<FrameTask>? Act { get; set; }
        public Func<FrameTask>? AtQuit { get; set; }

        protected override void Start() => Act!().Forget();

        protected override void OnApplicationQuit()
        {
            story.Add("quit");
            AtQuit?.Invoke().Forget();
        }
    }

    /// <summary>A fake window that advances its clock instead of sleeping.</summary>
    private sealed class Window : IHostWindow
    {
        public HandClock Clock { get; } = new();
        public List<double> Waits { get; } = [];
        public Exception? Failure { get; set; }
        public Vector2 PixelSize => new(540, 1170);

        /// <summary>
        /// Recording and advancing the clock by the same amount makes game time equal the sum of
        /// the waits.
        /// </summary>
        public IReadOnlyList<InputEvent> WaitForInput(double seconds)
        {
            if (Failure != null)
                throw Failure;
            Waits.Add(seconds);
            Clock.Advance(TimeSpan.FromSeconds(seconds));
            return [];
        }

        public void Wake() { }
        public void Draw(Action<SKCanvas> draw) => UiFrame.SkipDraw();
        public void EditText(Rect? field) { }
    }

    private sealed class Silence : IAudioOutput
    {
        public void Start(Action<Span<float>> fill) { }
    }
}
