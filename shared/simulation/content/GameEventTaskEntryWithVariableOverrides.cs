namespace OskelShared.Package.Simulation;

/// <summary>A task with one event's overrides of its variables.</summary>
public class GameEventTaskEntryWithVariableOverrides
{
    public GameEventTask? GameEventTask;
    public OverrideGameEventTaskVariables? OverrideGameEventTaskVariables;

    /// <summary>Points the overrides at the variables of the chosen task.</summary>
    public bool UpdateOriginalVars()
    {
        OverrideGameEventTaskVariables ??= new OverrideGameEventTaskVariables();
        OverrideGameEventTaskVariables.OriginalVars = GameEventTask?.InitialVariables;
        return true;
    }
}
