/*
 * Selects pairs by the caller's own block flag, whichever side holds it.
 */
namespace Trailvex.Server;

internal sealed class ListBlockedPlayers()
    : RelationshipList(SocialFunctions.ListBlockedPlayers, PlayerRelationshipType.Blocked, "iif(first = $1, first_blocks, second_blocks)");
