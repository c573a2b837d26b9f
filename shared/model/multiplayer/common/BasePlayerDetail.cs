/*
 * Describes a player by ID, name, role and gear. Role and gear each sit in a content link with two
 * faces: an ID that goes into JSON, and the content object that stays out of it. Setting either
 * face writes to the same link.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>The identity and gear of a player in a run or party.</summary>
public class BasePlayerDetail : BaseJsonObject
{
    private ContentLink<Role> role;
    private ContentLink<Gear> gear;

    public BasePlayerDetail()
    {
    }

    /// <summary>
    /// Role and gear are given by ID and pass through the properties into the links; ActiveSkill
    /// isn't set here.
    /// </summary>
    public BasePlayerDetail(
        string? titleId, string? displayName, string? roleId, string? gearId, int gearLevel, int gearExp, GearNftDetails? gearNftDetails)
    {
        TitleId = titleId;
        DisplayName = displayName;
        RoleId = roleId;
        GearId = gearId;
        GearLevel = gearLevel;
        GearExp = gearExp;
        GearNftDetails = gearNftDetails;
    }

    public string? TitleId { get; set; }
    public string? DisplayName { get; set; }
    public int GearLevel { get; set; }
    public int GearExp { get; set; }
    public GearNftDetails? GearNftDetails { get; set; }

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

    [JsonIgnore]
    public Role? Role2
    {
        get => role.Content;
        set => role.Content = value;
    }

    [JsonIgnore]
    public Gear? Gear
    {
        get => gear.Content;
        set => gear.Content = value;
    }

    /// <summary>
    /// Left out of JSON, so it is null after deserializing until someone assigns it.
    /// </summary>
    [JsonIgnore] public Skill? ActiveSkill { get; set; }
    /// <summary>
    /// The match is case-sensitive and may be anywhere in the ID: "NPC-7" is a bot, "npc-7" is not,
    /// and a null ID gives false.
    /// </summary>
    [JsonIgnore] public bool IsBot => TitleId?.Contains("NPC-", StringComparison.Ordinal) ?? false;
}
