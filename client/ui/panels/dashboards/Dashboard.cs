namespace Trailvex.Client.UI;

/// <summary>A state machine for one section of a screen.</summary>
public abstract class Dashboard
{
    public DashboardState? CurrentState { get; private set; }

    public abstract void Initialize();

    /// <summary>Exits the current state, then enters the new one. Does nothing if it is already current.</summary>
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
