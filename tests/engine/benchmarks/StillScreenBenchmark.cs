using System.Diagnostics;

namespace Trailvex.Engine.Tests;

/// <summary>Run with <c>-explicit only -class "*Benchmark"</c>. Takes real time.</summary>
public sealed class StillScreenBenchmark(ITestOutputHelper output)
{
    private const int Seconds = 5;
    /// <summary>
    /// Static because Watch is created by the scene and has no reference to the test object.
    /// </summary>
    private static TimeSpan used;

    [Scene("Still screen")]
    private static Element StillScreen()
    {
        var rows = Enumerable.Range(1, 60).Select(i => Ui.Text($"Row {i}", new(12, Color.White)));
        return Ui.Column([.. rows]).With(out Watch _).Fill();
    }

    [Fact(Explicit = true)]
    public void Share_of_one_core()
    {
        var folder = Directory.CreateTempSubdirectory("trailvex-").FullName;
        var phone = new SimulatedPhone();
        Device.Fill(phone, new(folder, folder), new(phone, folder));
        new GameHost(new NoWindow(540, 1170), new Silence()).Run("Still screen", TimeProvider.System);
        Directory.Delete(folder, recursive: true);
        // Processor time adds up all threads of the process; 1 % of five seconds allows 50 ms.
        var share = used.TotalSeconds / Seconds;
        output.WriteLine($"A still screen takes {share:0.00 %} of one core.");
        Assert.True(share < 0.01);
    }

    private sealed class Watch : Component
    {
        protected override void Start() => Measure().Forget();

        private static async FrameTask Measure()
        {
            // Keeps start-up out of the measurement.
            await FrameTask.Delay(2000);
            var before = Process.GetCurrentProcess().TotalProcessorTime;
            await FrameTask.Delay(TimeSpan.FromSeconds(Seconds));
            used = Process.GetCurrentProcess().TotalProcessorTime - before;
            Device.App.Quit();
        }
    }

    private sealed class Silence : IAudioOutput
    {
        /// <summary>
        /// Never asks for samples, so no mixing is counted.
        /// </summary>
        public void Start(Action<Span<float>> fill) { }
    }
}
