using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>An enemy to defeat.</summary>
public class EnemyObjective : Objective
{
    [JsonIgnore] public SoundSwitch? NameSwitch;
    public EnemyNpc? Enemy;
}
