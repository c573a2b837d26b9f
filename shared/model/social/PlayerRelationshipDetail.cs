namespace OskelShared.Package.Model.Social;

/// <summary>Another player in a list. Two rows of one player are equal.</summary>
public class PlayerRelationshipDetail : BaseJsonObject
{
    public string? TitlePlayerId { get; set; }
    public string? DisplayName { get; set; }
    public uint PlayerLevel { get; set; }
    public PlayerOnlineStatus OnlineStatus { get; set; }

    public override bool Equals(object? obj) => obj is PlayerRelationshipDetail other && TitlePlayerId == other.TitlePlayerId;

    public override int GetHashCode() => TitlePlayerId?.GetHashCode() ?? 0;
}
