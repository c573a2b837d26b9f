/*
 * Gets each move of a drag, including the one that started it.
 */
namespace Trailvex.Engine;

public interface IDragHandler
{
    void OnDrag(PointerEvent e);
}
