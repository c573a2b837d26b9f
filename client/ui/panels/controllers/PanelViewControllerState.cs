/*
 * Numbers the four stages of a panel's cycle; the default is Disappeared.
 */
namespace Trailvex.Client.UI;

public enum PanelViewControllerState
{
    Disappeared = 0,
    Appearing = 1,
    Appeared = 2,
    Disappearing = 3,
}
