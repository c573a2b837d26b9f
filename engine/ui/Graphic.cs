/*
 * Gives components that show something a common colour, white at first.
 */
namespace Trailvex.Engine;

public abstract class Graphic : Component
{
    public Color Color { get; set; } = Color.White;
}
