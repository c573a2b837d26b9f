namespace Trailvex.Server;

[CloudFunction("ListFriendships")]
internal sealed class ListFriendships()
    : RelationshipList(PlayerRelationshipType.Friends, "kind = 2");
