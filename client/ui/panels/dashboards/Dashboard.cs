namespace Trailvex.Client.UI;

/// <summary>Part of a screen that is in one of several states.</summary>
public abstract class Dashboard
{
    public DashboardState? CurrentState { get; private set; }

    public abstract void Initialize();

    /// <summary>Leaves the old state before it enters the new one; nothing happens when that is the current one.</summary>
    public virtual async Task SwitchStates(DashboardState newState)
    {
        if (newState == CurrentState)
            return;
        if (CurrentState != null)
            await CurrentState.Exit();
        CurrentState = newState;
        await newState.Enter();
    }
}
