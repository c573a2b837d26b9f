namespace Trailvex.Client.UI;

/// <summary>Passes on that a finger has come down, or has gone up.</summary>
public class PointerEventTrigger : Component, IPointerDownHandler, IPointerUpHandler
{
    public BoundEvent PointerDownAction { get; } = new();
    public BoundEvent PointerUpAction { get; } = new();

    public void OnPointerDown(PointerEvent e) => PointerDownAction.Invoke();
    public void OnPointerUp(PointerEvent e) => PointerUpAction.Invoke();
}
