namespace Trailvex.Server;

[CloudFunction("ListBlockedPlayers")]
internal sealed class ListBlockedPlayers()
    : RelationshipList(PlayerRelationshipType.Blocked, "iif(first = $1, first_blocks, second_blocks)");
