using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>An enemy to defeat.</summary>
public class EnemyObjective : Objective
{
    [JsonIgnore, RequireSwitch] public SoundSwitch? NameSwitch;
    public EnemyNpc? Enemy;
}
