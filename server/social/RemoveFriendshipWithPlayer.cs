namespace Trailvex.Server;

[CloudFunction("RemoveFriendshipWithPlayer")]
internal sealed class RemoveFriendshipWithPlayer : RelationshipFunction
{
    protected override PlayerRelationshipType Change(Call call, PlayerPair pair, string other)
    {
        if (pair.Kind != PlayerRelationshipType.Friends)
            throw NoSuchRequest();
        pair.Become(PlayerRelationshipType.None);
        return PlayerRelationshipType.None;
    }
}
