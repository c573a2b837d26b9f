/*
 * Called when press and release find the same handler, without a drag.
 */
namespace Trailvex.Engine;

public interface IPointerClickHandler
{
    void OnPointerClick(PointerEvent e);
}
