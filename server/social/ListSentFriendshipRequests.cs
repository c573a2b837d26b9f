namespace Trailvex.Server;

[CloudFunction("ListSentFriendshipRequests")]
internal sealed class ListSentFriendshipRequests()
    : RelationshipList(PlayerRelationshipType.FriendRequest, "kind = 1 AND asked_by = $1");
