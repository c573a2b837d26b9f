namespace Trailvex.Server;

[CloudFunction("ListReceivedFriendshipRequests")]
internal sealed class ListReceivedFriendshipRequests()
    : RelationshipList(PlayerRelationshipType.FriendRequest, "kind = 1 AND asked_by <> $1");
