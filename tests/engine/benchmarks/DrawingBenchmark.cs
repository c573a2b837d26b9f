/*
 * Times how long a moving grid of cards and a list of 1,000 rows take to change, lay out and draw
 * on an off-screen Skia surface. Both tests build their screen under a TestHost and then call
 * Measure with a change and a draw action; the draw action decides whether a frame is painted
 * directly, only recorded, or recorded and painted in bands. Measure adds a row to the shared
 * table, which the test prints at its end.
 */
using System.Diagnostics;
using System.Text;
using SkiaSharp;
using static Trailvex.Engine.Tests.SampleLook;

namespace Trailvex.Engine.Tests;

/// <summary>Run with <c>-explicit only -class *Benchmark -showLiveOutput</c>.</summary>
public sealed class DrawingBenchmark(ITestOutputHelper output)
{
    private const int Frames = 200;

    private readonly StringBuilder table = new("| what | median | 95 % |\n|---|---|---|\n");
    private readonly SKSurface surface = SKSurface.Create(new SKImageInfo(540, 1170, SKColorType.Bgra8888, SKAlphaType.Premul));

    [Fact(Explicit = true)]
    public void Moving_screen()
    {
        using var host = new TestHost();
        // Read after the host exists but before the grid is built, so the difference to the last
        // reading includes the screen and the drawing.
        var before = Process.GetCurrentProcess().WorkingSet64;
        var start = Stopwatch.GetTimestamp();
        var grid = Stage.Show(() => Ui.Grid(5, new(100, 90), [.. Enumerable.Range(0, 60).Select(Card)]).Gap(6).Padding(8, 8).Fill());
        UiFrame.Draw(surface.Canvas);
        table.AppendLine($"| first frame, built and laid out | {Stopwatch.GetElapsedTime(start).TotalMilliseconds:F1} ms | |");

        // Swings the grid by up to 60 units either way; at 0.1 radians a frame, one swing takes
        // about 63 frames.
        void Move(int frame) => grid.Transform.AnchoredPosition = new(0, MathF.Sin(frame * 0.1f) * 60);
        Measure("all moves, on one core", Move, () => UiFrame.Draw(surface.Canvas));
        Measure("all moves, in 8 bands as in a window", Move, DrawInBands);
        Measure("all moves, recorded only", Move, () => Record().Dispose());
        // Searched once, outside the measured frames; 60 cards with two texts each give the 120
        // labels.
        var labels = grid.Object.GetComponentsInChildren<Label>();
        Measure("120 texts change", frame =>
        {
            // The number moves on by 37 each frame, so no label gets the text it already has,
            // which could spare it the work.
            foreach (var label in labels)
                label.Text = $"{frame * 37 % 1000} m";
        }, () => UiFrame.Draw(surface.Canvas));
        var process = Process.GetCurrentProcess();
        table.AppendLine($"| memory of the process (before the screen) | {process.WorkingSet64 >> 20} MB ({before >> 20} MB) | |");
        output.WriteLine(table.ToString());
    }

    [Fact(Explicit = true)]
    public void Long_list()
    {
        using var host = new TestHost();
        RectTransform content = null!;
        var start = Stopwatch.GetTimestamp();
        Stage.Show(() => Ui.Scroll(out content, Ui.Column([.. Enumerable.Range(0, 1000).Select(Row)]).Gap(12).Padding(20, 20)).Fill());
        table.AppendLine($"| 1,000 rows built and laid out | {Stopwatch.GetElapsedTime(start).TotalMilliseconds:F1} ms | |");
        // A row of 88 and a gap of 12 take 100 units, so each frame scrolls four rows further. The
        // last frame, 199, reaches 79,600 of about 100,000 units and so stays inside the list.
        Measure("scrolled", frame => content.AnchoredPosition = new(0, frame * 400), () => UiFrame.Draw(surface.Canvas));
        var label = content.GetChild(500).SceneObject.GetComponentInChildren<Label>()!;
        Measure("one text changes", frame => label.Text = $"Number {frame}", () => UiFrame.Draw(surface.Canvas));
        // Picking stands in the place of drawing, so the time also covers a layout in which
        // nothing has changed.
        Measure("pointed at", _ => { }, () => UiFrame.Pick(new(270, 600)));
        output.WriteLine(table.ToString());
    }

    /// <summary>
    /// The picture outlives its recorder and belongs to the caller, who must dispose it.
    /// </summary>
    private static SKPicture Record()
    {
        using var recorder = new SKPictureRecorder();
        UiFrame.Draw(recorder.BeginRecording(SKRect.Create(540, 1170)));
        return recorder.EndRecording();
    }

    private void DrawInBands()
    {
        using var picture = Record();
        // Gives access to the surface's own memory, so the bands are written to the same pixels
        // that the direct drawing uses.
        using var pixels = surface.PeekPixels();
        BandPainter.Paint(picture, pixels.Info, pixels.GetPixels(), pixels.RowBytes);
    }

    private void Measure(string what, Action<int> change, Action draw)
    {
        var times = new double[Frames];
        // Frames -20 to -1 run in full but are not recorded, which keeps first-time costs out of
        // the result. The change action must therefore cope with negative numbers.
        for (var frame = -20; frame < Frames; frame++)
        {
            var start = Stopwatch.GetTimestamp();
            change(frame);
            UiFrame.Layout();
            draw();
            if (frame >= 0)
                times[frame] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        Array.Sort(times);
        // With 200 sorted times these are the entries 100 and 190, so nine frames were at least as
        // slow as the second figure.
        table.AppendLine($"| {what} | {times[Frames / 2]:F2} ms | {times[Frames * 95 / 100]:F2} ms |");
    }

    private static Element Card(int i) => Ui.Column(
        Ui.Image().Set(image => image.Sprite = i % 2 == 0 ? Check : Chevron).Size(28, 28),
        Ui.Text($"Lamp {i}", RowLabel with { Size = 16 }),
        Ui.Text($"{i * 37 % 1000} m", Small)).Back(Toast).Padding(10, 6);

    private static Element Row(int i) => Ui.Row(
        Ui.Image().Set(image => image.Sprite = Chevron).Size(32, 32),
        Ui.Column(Ui.Text($"Runner number {i}", RowLabel), Ui.Text($"Level {i % 60}", Small)).Flex(),
        Ui.Button(null, Ui.Text("Invite", ButtonText)).Back(Main).Size(110, 60)).Back(Panel).Padding(16, 8).Gap(12).Size(0, 88);
}
