namespace Trailvex.Engine;

/// <summary>Handles the mouse wheel.</summary>
public interface IScrollHandler
{
    /// <param name="e"><see cref="PointerEvent.Delta"/> counts notches: y is positive when the wheel turns away from the player.</param>
    void OnScroll(PointerEvent e);
}
