using System.Numerics;

namespace Trailvex.Engine;

/// <summary>One input event from the window. Pixels count from the top left corner of the drawn picture.</summary>
public readonly record struct InputEvent
{
    public InputKind Kind { get; private init; }
    public Vector2 Pixel { get; private init; }

    internal bool IsPointer => Kind is InputKind.PointerMove or InputKind.PointerDown or InputKind.PointerUp or InputKind.Wheel;

    /// <summary>The pixel with y up.</summary>
    internal Vector2 ScreenPixel => new(Pixel.X, UiFrame.PixelSize.Y - Pixel.Y);

    /// <summary>The place in units of the whole scene, y up.</summary>
    internal Vector2 Position => ScreenPixel / UiFrame.Scale;

    /// <summary>As in <see cref="PointerEvent.Button"/>.</summary>
    public int Button { get; private init; }

    /// <summary>0 for a mouse; each finger has a number of its own.</summary>
    public long Finger { get; private init; }

    /// <summary>Notches of the wheel; y is positive when it turns away from the player.</summary>
    public Vector2 Notches { get; private init; }

    public KeyCode Key { get; private init; }
    public KeyModifiers Modifiers { get; private init; }

    /// <summary>The typed text, with accents already composed.</summary>
    public string Text => text ?? "";
    private readonly string? text;

    public bool Focused { get; private init; }

    private InputEvent(InputKind kind, string? text = null) => (Kind, this.text) = (kind, text);

    /// <summary>Converts a scene position to the pixel coordinates of input events.</summary>
    internal static Vector2 PixelAt(Vector2 position) => new(position.X * UiFrame.Scale, UiFrame.PixelSize.Y - position.Y * UiFrame.Scale);

    internal static Rect PixelsOf(RectTransform rect)
    {
        Span<Vector2> corners = stackalloc Vector2[4];
        rect.GetWorldCorners(corners);
        return Rect.FromCorners(PixelAt(corners[1]), PixelAt(corners[3]));
    }

    public static InputEvent PointerMove(Vector2 pixel, long finger = 0) => new(InputKind.PointerMove) { Pixel = pixel, Finger = finger };
    public static InputEvent PointerDown(Vector2 pixel, int button = 0, long finger = 0) =>
        new(InputKind.PointerDown) { Pixel = pixel, Button = button, Finger = finger };

    public static InputEvent PointerUp(Vector2 pixel, int button = 0, long finger = 0) =>
        new(InputKind.PointerUp) { Pixel = pixel, Button = button, Finger = finger };

    /// <summary>The mouse has left the window.</summary>
    public static InputEvent PointerLeave() => new(InputKind.PointerLeave);

    public static InputEvent Wheel(Vector2 pixel, Vector2 notches) => new(InputKind.Wheel) { Pixel = pixel, Notches = notches };
    public static InputEvent KeyDown(KeyCode key, KeyModifiers modifiers = KeyModifiers.None) => new(InputKind.KeyDown) { Key = key, Modifiers = modifiers };
    public static InputEvent KeyUp(KeyCode key, KeyModifiers modifiers = KeyModifiers.None) => new(InputKind.KeyUp) { Key = key, Modifiers = modifiers };
    public static InputEvent TextTyped(string text) => new(InputKind.Text, text);
    public static InputEvent Focus(bool focused) => new(InputKind.Focus) { Focused = focused };
}
