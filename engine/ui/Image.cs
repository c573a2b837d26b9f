/*
 * A graphic with an optional sprite, null until one is set.
 */
namespace Trailvex.Engine;

public class Image : Graphic
{
    public Sprite? Sprite { get; set; }
}
