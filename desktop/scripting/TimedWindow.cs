using System.Diagnostics;
using System.Numerics;
using SkiaSharp;
using Trailvex.Engine;

namespace Trailvex.Desktop;

/// <summary>A window that times the game's frames: all that the main thread does between two waits for input, presenting included.</summary>
sealed class TimedWindow(IHostWindow window) : IHostWindow
{
    private readonly List<TimeSpan> frames = [];
    private long? frameStart;

    public Vector2 PixelSize => window.PixelSize;

    /// <summary>The times of the frames since the last call.</summary>
    public TimeSpan[] TakeFrames()
    {
        TimeSpan[] taken = [.. frames];
        frames.Clear();
        return taken;
    }

    /// <summary>Runs work of the script, whose time doesn't count towards the frame.</summary>
    public void RunUntimed(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        frameStart += Stopwatch.GetTimestamp() - start;
    }

    public IReadOnlyList<InputEvent> WaitForInput(double seconds)
    {
        if (frameStart is { } start)
            frames.Add(Stopwatch.GetElapsedTime(start));
        var events = window.WaitForInput(seconds);
        frameStart = Stopwatch.GetTimestamp();
        return events;
    }

    public void Wake() => window.Wake();
    public void Draw(Action<SKCanvas> draw) => window.Draw(draw);
    public void EditText(Rect? field) => window.EditText(field);
}
