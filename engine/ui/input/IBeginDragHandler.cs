/*
 * Called once as a press becomes a drag, before the first OnDrag.
 */
namespace Trailvex.Engine;

public interface IBeginDragHandler
{
    void OnBeginDrag(PointerEvent e);
}
