namespace Trailvex.Server;

[CloudFunction("RemovePlayerFromBlockList")]
internal sealed class RemovePlayerFromBlockList : RelationshipFunction
{
    protected override PlayerRelationshipType Change(Call call, PlayerPair pair, string other)
    {
        if (!pair.IsBlockedBy(call.Player.TitlePlayerId))
            throw NoSuchRequest();
        pair.SetBlocked(call.Player.TitlePlayerId, false);
        return PlayerRelationshipType.None;
    }
}
