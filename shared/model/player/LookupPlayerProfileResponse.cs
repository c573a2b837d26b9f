using System.Diagnostics.CodeAnalysis;

namespace OskelShared.Package.Model.Player;

/// <summary>A player's profile; only the requested parts are set.</summary>
public class LookupPlayerProfileResponse : BaseJsonObject
{
    public string? TitlePlayerId { get; set; }
    public string? DisplayName { get; set; }
    public int PlayerLevel { get; set; }
    public int PlayerExp { get; set; }
    public PlayerProfileSettingsDetail? PlayerSettings { get; set; }
    public GetPlayerRoleAndLoadoutResponse? RoleAndLoadout { get; set; }

    [AllowNull]
    public List<PlayerGearDetail> TopGear { get => field ??= []; set; }

    public PlayerAssetsDetail? Assets { get; set; }
    public PlayerProfileStatistics? PlayerStatistics { get; set; }

    /// <summary>By the id of the statistic definition.</summary>
    [AllowNull]
    public Dictionary<string, PlayerStatisticDetail> AdditionalPlayerStatistics { get => field ??= []; set; }

    public PlayerOnlineStatus OnlineStatus { get; set; }

    /// <summary>The player's relationship to the caller.</summary>
    public PlayerRelationshipType RelationshipType { get; set; }
    public bool TheyStartedRelationship { get; set; }
}
