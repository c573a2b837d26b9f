/*
 * Stands in for a real window: it delivers no input, draws nothing and only counts frames. The
 * wait and Wake share one event, through which another thread can end a wait early.
 */
using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>A headless window.</summary>
[SuppressMessage("Design", "CA1001", Justification = "Other threads may wake the window after it has closed; the finalizer frees the handle.")]
internal sealed class NoWindow(int width, int height) : IHostWindow
{
    /// <summary>
    /// A Wake that comes before the wait is kept and ends the next one at once; several in a row
    /// count as one.
    /// </summary>
    private readonly AutoResetEvent woken = new(false);

    public Vector2 PixelSize { get; set; } = new(width, height);

    /// <summary>The rectangle of the active text input; null when there is none.</summary>
    public Rect? TextField { get; private set; }

    public int FramesDrawn { get; private set; }

    public IReadOnlyList<InputEvent> WaitForInput(double seconds)
    {
        woken.WaitOne(TimeSpan.FromSeconds(seconds));
        return [];
    }

    public void Wake() => woken.Set();

    public void Draw(Action<SKCanvas> draw)
    {
        FramesDrawn++;
        UiFrame.SkipDraw();
    }

    public void EditText(Rect? field) => TextField = field;
}
