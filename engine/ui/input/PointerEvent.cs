using System.Numerics;

namespace Trailvex.Engine;

/// <summary>The data passed to pointer handlers.</summary>
/// <param name="Position">In units of the whole scene, y up.</param>
/// <param name="Delta">The movement since the last event, in the same units.</param>
/// <param name="Button">0 is the primary one and every finger, 1 the right, 2 the middle one.</param>
/// <param name="Target">The object under the pointer, which may lie below the one that handles the event.</param>
public record PointerEvent(Vector2 Position, Vector2 Delta, int Button, SceneObject? Target);
