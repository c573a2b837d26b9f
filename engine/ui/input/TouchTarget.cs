using System.Numerics;

namespace Trailvex.Engine;

/// <summary>A control that a pointer can reach on the current screen.</summary>
/// <param name="Text">The first text in it; empty when it has none.</param>
/// <param name="Pixel">A pixel at which nothing covers it.</param>
public sealed record TouchTarget(SceneObject Control, string Text, Vector2 Pixel)
{
    public bool CanBeDragged => Control.GetComponent<IDragHandler>() != null;
    public bool TakesText => Control.GetComponent<ITextHandler>() != null;
}
