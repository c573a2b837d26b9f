using System.Numerics;

namespace Trailvex.Engine;

/// <summary>Keys and pointer as they are in this frame, whether or not an event system handles them.</summary>
public static class Input
{
    /// <summary>Whether the key went down in this frame.</summary>
    public static bool KeyDown(KeyCode key) => throw new NotImplementedException();

    /// <summary>Whether the primary button, or a finger, went down in this frame.</summary>
    public static bool PrimaryDown => throw new NotImplementedException();

    /// <summary>In units of the whole scene, y up.</summary>
    public static Vector2 Pointer => throw new NotImplementedException();

    /// <summary>The first step of every frame.</summary>
    internal static void Step(IReadOnlyList<InputEvent> events) { }
}
