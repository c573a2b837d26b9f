/*
 * Also called when a drag or a cancel ends the press, so it doesn't imply a click.
 */
namespace Trailvex.Engine;

public interface IPointerUpHandler
{
    void OnPointerUp(PointerEvent e);
}
