/*
 * Forwards the two pointer callbacks to its events without the PointerEvent, so listeners learn of
 * a press but not its position or button.
 */
namespace Trailvex.Client.UI;

/// <summary>Exposes pointer down and pointer up as events.</summary>
public class PointerEventTrigger : Component, IPointerDownHandler, IPointerUpHandler
{
    public BoundEvent PointerDownAction { get; } = new();
    public BoundEvent PointerUpAction { get; } = new();

    public void OnPointerDown(PointerEvent e) => PointerDownAction.Invoke();
    public void OnPointerUp(PointerEvent e) => PointerUpAction.Invoke();
}
