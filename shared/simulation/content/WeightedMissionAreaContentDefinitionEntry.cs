namespace OskelShared.Package.Simulation;

public class WeightedMissionAreaContentDefinitionEntry
{
    public ContentDefinition? Mission;
    public uint Weight = 1;
    public OverrideMissionGlobalVariables OverrideMissionVariables = new();

    /// <summary>Points the overrides at the variables of the chosen mission.</summary>
    public bool UpdateOriginalVars()
    {
        if (Mission is not null)
            OverrideMissionVariables.OriginalVars = Mission.InitialVariables;
        return true;
    }
}
