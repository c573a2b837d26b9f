namespace Trailvex.Server;

[CloudFunction("AcceptFriendshipRequest")]
internal sealed class AcceptFriendshipRequest : RelationshipFunction
{
    protected override PlayerRelationshipType Change(Call call, PlayerPair pair, string other)
    {
        if (!pair.HasRequestFrom(other))
            throw NoSuchRequest();
        pair.Become(PlayerRelationshipType.Friends);
        return PlayerRelationshipType.Friends;
    }
}
