/*
 * Defines a state whose Enter and Exit a Dashboard awaits when switching.
 */
namespace Trailvex.Client.UI;

public abstract class DashboardState
{
    public bool Entered;
    public bool Exited;

    public abstract Task Enter();
    public abstract void Tick();
    public abstract Task Exit();
}
