/*
 * Tells which role and gear a player now has, with the gear's level and experience. Only IDs
 * travel in JSON for role and gear; the receiver reads the content objects through the links that
 * those IDs fill.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>A player has changed role or gear.</summary>
public class BattlePlayerRoleAndLoadoutDetail : BaseJsonObject
{
    /// <summary>
    /// Shared by RoleId and Role, as the gear link is by GearId and Gear.
    /// </summary>
    private ContentLink<Role> role;
    private ContentLink<Gear> gear;

    public BattlePlayerRoleAndLoadoutDetail()
    {
    }

    /// <summary>
    /// Assigns the IDs through their properties, which is what fills the two links.
    /// </summary>
    public BattlePlayerRoleAndLoadoutDetail(
        string? titleId, string? roleId, string? gearId, int gearLevel, int gearExp, GearNftDetails? gearNftDetails)
    {
        TitleId = titleId;
        RoleId = roleId;
        GearId = gearId;
        GearLevel = gearLevel;
        GearExp = gearExp;
        GearNftDetails = gearNftDetails;
    }

    public string? TitleId { get; set; }

    public string? RoleId
    {
        get => role.Id;
        set => role.Id = value;
    }

    public string? GearId
    {
        get => gear.Id;
        set => gear.Id = value;
    }

    public int GearLevel { get; set; }
    public int GearExp { get; set; }
    public GearNftDetails? GearNftDetails { get; set; }

    /// <summary>
    /// Has no setter, unlike RoleId: change the role by assigning the ID.
    /// </summary>
    [JsonIgnore] public Role? Role => role.Content;
    [JsonIgnore] public Gear? Gear => gear.Content;
}
