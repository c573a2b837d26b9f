/*
 * Defines an enemy and creates its context. The context only gets a reference to this definition;
 * the gear in EquipmentAndLevels is built later, when the context spawns.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>An enemy and the gear it carries.</summary>
public class EnemyNpc : Npc
{
    [JsonIgnore, RequireSwitch] public SoundSwitch? NameSwitch;
    [JsonIgnore] public SoundState? EnemySpecialState;
    public List<GearWithLevel>? EquipmentAndLevels;

    public override ICharacterContext CreateNewContext(IGameContext? gameContext) => new EnemyNpcContext { Character = this };
}
