using System.Numerics;

namespace Trailvex.Engine;

/// <summary>Keys and pointer as they are in this frame, whether or not an event system handles them.</summary>
public static class Input
{
    private static readonly HashSet<KeyCode> pressedKeys = [];
    private static readonly HashSet<KeyCode> heldKeys = [];

    /// <summary>Whether the key went down in this frame.</summary>
    public static bool KeyDown(KeyCode key) => pressedKeys.Contains(key);

    /// <summary>Whether the primary button, or a finger, went down in this frame.</summary>
    public static bool PrimaryDown { get; private set; }

    /// <summary>In units of the whole scene, y up.</summary>
    public static Vector2 Pointer { get; private set; }

    /// <summary>Consumes the key press for the rest of this frame.</summary>
    public static void Take(KeyCode key) => pressedKeys.Remove(key);

    internal static void Reset()
    {
        pressedKeys.Clear();
        heldKeys.Clear();
    }

    /// <summary>The first step of every frame. Auto-repeat of a held key doesn't count as a new press.</summary>
    internal static void Step(IReadOnlyList<InputEvent> events)
    {
        pressedKeys.Clear();
        PrimaryDown = false;
        foreach (var input in events)
        {
            if (input.IsPointer)
                Pointer = input.Position;
            if (input is { Kind: InputKind.PointerDown, Button: 0 })
                PrimaryDown = true;
            var isRepeat = !Follow(input);
            EventSystem.Current?.Handle(input, isRepeat);
        }
    }

    /// <summary>Updates the held keys and the pointer. False for an auto-repeated key.</summary>
    private static bool Follow(InputEvent input)
    {
        switch (input.Kind)
        {
            case InputKind.KeyDown when !heldKeys.Add(input.Key):
                return false;
            case InputKind.KeyDown:
                pressedKeys.Add(input.Key);
                break;
            case InputKind.KeyUp:
                heldKeys.Remove(input.Key);
                break;
            case InputKind.Focus:
                heldKeys.Clear();
                break; // keys may be released while another window has the focus
        }
        return true;
    }
}
