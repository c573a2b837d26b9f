/*
 * Receives a press on its object, or on a descendant without such a handler.
 */
namespace Trailvex.Engine;

public interface IPointerDownHandler
{
    void OnPointerDown(PointerEvent e);
}
