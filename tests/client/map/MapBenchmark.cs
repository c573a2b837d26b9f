/*
 * Times whole frames of the map, covering the move, the step and the drawing, and fails a scenario
 * whose 95th percentile reaches 8 ms. Each scenario opens a map on MapStage and gives Measure a
 * callback that runs before every step and keeps the map moving.
 */
using System.Diagnostics;

namespace Trailvex.Client.Tests;

/// <summary>Whole frames of the home screen, drawn without OpenGL. Run with <c>-explicit only -class *MapBenchmark -showLiveOutput</c>.</summary>
public sealed class MapBenchmark(ITestOutputHelper output) : IDisposable
{
    private const int Frames = 600;

    private readonly MapStage stage = new();

    public void Dispose() => stage.Dispose();

    [Theory(Explicit = true)]
    [InlineData("OutOfLockside")]
    [InlineData("UpToTheMill")]
    [InlineData("ThroughThePines")]
    public void Dragging(string map)
    {
        stage.Open(MapDetails.New(map).At(1.9f));
        // Swings between 0 and 880, one cycle in about 209 frames, so 600 frames cover nearly
        // three.
        Measure($"Dragging {map}", frame => stage.View.Transform.AnchoredPosition = new(0, 440 + 440 * MathF.Sin(frame * 0.03f)));
    }

    [Fact(Explicit = true)]
    public void Travelling()
    {
        stage.Open(MapDetails.New("ThroughThePines").At(2.45f, seenMiles: 1));
        Measure("Travelling", _ =>
        {
            // Taps are accepted again once the pin has arrived; resetting the last seen distance
            // then gives UpdateProgress the same way to animate again.
            if (!stage.View.AcceptsTaps)
                return;
            ((PlatformConnectionDetail)stage.View.currentElement.detail!).LastSeenDistance = DistanceValue.Zero;
            stage.View.UpdateProgress().Forget();
        });
    }

    private void Measure(string what, Action<int> move)
    {
        var times = new List<double>();
        for (var frame = 0; frame < Frames; frame++)
        {
            var start = Stopwatch.GetTimestamp();
            move(frame);
            stage.Host.Step(1 / 60f);
            stage.Host.Draw();
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        times.Sort();
        output.WriteLine($"{what}, {Frames} frames: median {times[Frames / 2]:F1} ms, 95 % {times[Frames * 95 / 100]:F1} ms, longest {times[^1]:F1} ms");
        // Index 600 * 95 / 100 = 570 of the sorted times, so up to 29 frames may be slower.
        Assert.True(times[Frames * 95 / 100] < 8);
    }
}
