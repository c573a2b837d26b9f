/*
 * Copies the backend's share of a gear: its id, role, skills, buyable levels and two unlock flags.
 * The skill list and the level rows are shared with the gear, not cloned, so later changes to them
 * show in both.
 */
namespace OskelShared.Package.Model.Economy.Equipment;

/// <summary>What the backend needs to know of a gear.</summary>
public class GearExtraData : BaseJsonObject
{
    /// <summary>
    /// The setters turn null into an empty list, so neither list ever reads as null.
    /// </summary>
    private List<Skill> skills = [];
    private List<GearLevel> gearLevelConfigs = [];

    public string? GearId { get; set; }
    public List<Skill> Skills { get => skills; set => skills = value ?? []; }

    /// <summary>The levels that can be bought, so without the first.</summary>
    public List<GearLevel> GearLevelConfigs { get => gearLevelConfigs; set => gearLevelConfigs = value ?? []; }
    public Role? GearRole { get; set; }
    public bool IsUnlockedByDefault { get; set; }
    public bool IsEquippedForNewPlayers { get; set; }

    public GearExtraData() { }

    public GearExtraData(Gear fromGear)
    {
        GearId = fromGear.Id;
        GearRole = fromGear.Role;
        Skills = fromGear.Skills;
        // Index 0 is level 2 here: a table of three levels gives two rows. Level itself is not
        // written to JSON, so the position has to tell it.
        GearLevelConfigs = fromGear.GearLevels.Skip(1).ToList();
        IsUnlockedByDefault = fromGear.IsDefault;
        IsEquippedForNewPlayers = fromGear.IsInitialGearForNewPlayers;
    }
}
