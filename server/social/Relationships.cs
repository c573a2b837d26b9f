namespace Trailvex.Server;

/// <summary>Looks up the relationships between players.</summary>
public sealed class Relationships(Database database)
{
    public Relationship Between(string titlePlayerId, string other) => database.Read(sql => new PlayerPair(sql, titlePlayerId, other).SeenBy(titlePlayerId));

    public bool AreFriends(string titlePlayerId, string other) => Between(titlePlayerId, other).Type == PlayerRelationshipType.Friends;

    /// <summary>Whether either has blocked the other. Such players are never matched together.</summary>
    public bool KeepApart(string titlePlayerId, string other)
    {
        var relation = Between(titlePlayerId, other);
        return relation.IsBlockedByOther || relation.Type == PlayerRelationshipType.Blocked;
    }
}
