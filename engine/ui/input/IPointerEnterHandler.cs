/*
 * Called after the previously entered object has got its OnPointerExit.
 */
namespace Trailvex.Engine;

public interface IPointerEnterHandler
{
    void OnPointerEnter(PointerEvent e);
}
