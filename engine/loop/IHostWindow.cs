using System.Numerics;
using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>The window that shows the phone's screen.</summary>
public interface IHostWindow
{
    Vector2 PixelSize { get; }

    /// <summary>What the player has done since the last call. Returns early on input, a change of focus or <see cref="Wake"/>.</summary>
    IReadOnlyList<InputEvent> WaitForInput(double seconds);

    /// <summary>Called from any thread.</summary>
    void Wake();

    void Draw(Action<SKCanvas> draw);

    /// <summary>Takes text for a field at that place, in pixels as <see cref="InputEvent"/> counts them; none ends it.</summary>
    void EditText(Rect? field);
}
