namespace Trailvex.Server;

[CloudFunction("AddPlayerToBlockList")]
internal sealed class AddPlayerToBlockList : RelationshipFunction
{
    protected override PlayerRelationshipType Change(Call call, PlayerPair pair, string other)
    {
        pair.SetBlocked(call.Player.TitlePlayerId, true);
        return PlayerRelationshipType.Blocked;
    }
}
