/*
 * Called after OnPointerUp when a drag is released or cancelled.
 */
namespace Trailvex.Engine;

public interface IEndDragHandler
{
    void OnEndDrag(PointerEvent e);
}
