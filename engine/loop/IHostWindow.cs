using System.Numerics;
using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>The window that shows the phone's screen.</summary>
public interface IHostWindow
{
    Vector2 PixelSize { get; }

    /// <summary>Waits for and returns the input since the last call. Returns early on input, a change of focus or <see cref="Wake"/>.</summary>
    IReadOnlyList<InputEvent> WaitForInput(double seconds);

    /// <summary>Called from any thread.</summary>
    void Wake();

    void Draw(Action<SKCanvas> draw);

    /// <summary>Starts text input for a field at that rectangle, in the pixels of <see cref="InputEvent"/>; null stops it.</summary>
    void EditText(Rect? field);
}
