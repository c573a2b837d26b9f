/*
 * Measures the time and allocations of a frame while 1,000 buttons in a scroll view are dragged,
 * rest, and are scaled by tweens. The three parts share one screen and run in this order, each
 * leaving its state to the next. Measure lets the scene settle, then calls the action before every
 * step and prints averages over 600 frames.
 */
using System.Diagnostics;
using System.Numerics;

namespace Trailvex.Engine.Tests;

/// <summary>Run with <c>-explicit only -class *MovementBenchmark -showLiveOutput</c>.</summary>
public sealed class MovementBenchmark(ITestOutputHelper output) : IDisposable
{
    private const int Frames = 600;

    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    [Fact(Explicit = true)]
    public void Cost_of_a_frame()
    {
        new SceneObject("Input").AddComponent<EventSystem>();
        output.WriteLine("what                              microseconds  bytes");
        RectTransform content = null!;
        var row = new TextStyle(18, Color.Black);
        Stage.Show(() =>
            Ui.Scroll(out content, Ui.Column([.. Enumerable.Range(0, 1000).Select(i => Ui.Button(null, Ui.Text($"Row {i}", row)).Size(0, 88))])).Fill());
        Measure("1,000 rows scrolled by hand", frame =>
        {
            var place = new Vector2(270, 600 - 400 * MathF.Sin(frame * 0.05f));
            // The first frame has to press, so that the later moves count as a drag; the finger
            // then swings between 200 and 1000.
            host.Send(frame == 0 ? InputEvent.PointerDown(place) : InputEvent.PointerMove(place));
        });
        // Ends the drag; otherwise the rows would not be at rest in the next measurement.
        host.Send(InputEvent.PointerUp(default));
        Measure("1,000 rows at rest", _ => { });
        for (var i = 0; i < 1000; i++)
            content.GetChild(i).TweenScale(0.9f, 1).SetLoops(-1, yoyo: true);
        Measure("1,000 tweens", _ => { });
    }

    private void Measure(string what, Action<int> act)
    {
        // One simulated second that is not measured, in which new objects start and earlier
        // movement can fade.
        for (var i = 0; i < 60; i++)
            host.Step(1 / 60f);
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        var start = Stopwatch.GetTimestamp();
        for (var frame = 0; frame < Frames; frame++)
        {
            act(frame);
            host.Step(1 / 60f);
        }
        var time = Stopwatch.GetElapsedTime(start);
        output.WriteLine($"{what,-32}  {time.TotalMicroseconds / Frames,12:0.0}  {(GC.GetAllocatedBytesForCurrentThread() - bytes) / Frames,5}");
    }
}
