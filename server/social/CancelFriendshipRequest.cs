namespace Trailvex.Server;

[CloudFunction("CancelFriendshipRequest")]
internal sealed class CancelFriendshipRequest : RelationshipFunction
{
    protected override PlayerRelationshipType Change(Call call, PlayerPair pair, string other)
    {
        if (!pair.HasRequestFrom(call.Player.TitlePlayerId))
            throw NoSuchRequest();
        pair.Become(PlayerRelationshipType.None);
        return PlayerRelationshipType.None;
    }
}
