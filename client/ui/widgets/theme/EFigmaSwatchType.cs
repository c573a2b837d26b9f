/*
 * Tells flat colours from gradients; FigmaColorPreset recolours graphics for Normal alone.
 */
namespace Trailvex.Client.UI;

public enum EFigmaSwatchType
{
    None = 0,
    Normal = 1,
    Gradient = 2,
}
