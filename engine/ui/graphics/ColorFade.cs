/*
 * An immutable fade state: Graphic.StepFade replaces it with After until IsOver. Seconds must be
 * positive, because Now divides by it.
 */
namespace Trailvex.Engine;

/// <summary>A running fade between two colours.</summary>
internal sealed record ColorFade(Color From, Color To, float Seconds, float Elapsed = 0)
{
    public bool IsOver => Elapsed >= Seconds;
    public Color Now => Color.Lerp(From, To, Elapsed / Seconds);
    public ColorFade After(float seconds) => this with { Elapsed = Elapsed + seconds };
}
