/*
 * Called before the next object is entered, or when the pointer leaves.
 */
namespace Trailvex.Engine;

public interface IPointerExitHandler
{
    void OnPointerExit(PointerEvent e);
}
