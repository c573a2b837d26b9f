namespace Trailvex.Server;

/// <summary>Looks up how players stand to each other.</summary>
public sealed class Relationships(Database database)
{
    public Relationship Between(string titlePlayerId, string other) => database.Read(sql => new PlayerPair(sql, titlePlayerId, other).SeenBy(titlePlayerId));

    public bool AreFriends(string titlePlayerId, string other) => Between(titlePlayerId, other).Type == PlayerRelationshipType.Friends;

    /// <summary>Whether one of them has blocked the other: such two are never put together.</summary>
    public bool KeepApart(string titlePlayerId, string other)
    {
        var relation = Between(titlePlayerId, other);
        return relation.IsBlockedByOther || relation.Type == PlayerRelationshipType.Blocked;
    }
}
