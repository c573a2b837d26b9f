/*
 * Sets the caller's own block flag on the pair; repeating it changes nothing and still answers
 * Blocked.
 */
namespace Trailvex.Server;

internal sealed class AddPlayerToBlockList() : RelationshipFunction(SocialFunctions.AddPlayerToBlockList)
{
    protected override PlayerRelationshipType Change(Call call, PlayerPair pair, string other)
    {
        pair.SetBlocked(call.Player.TitlePlayerId, true);
        return PlayerRelationshipType.Blocked;
    }
}
