/*
 * Lists open requests that name someone other than the caller as the asker.
 */
namespace Trailvex.Server;

internal sealed class ListReceivedFriendshipRequests()
    : RelationshipList(SocialFunctions.ListReceivedFriendshipRequests, PlayerRelationshipType.FriendRequest, "kind = 1 AND asked_by <> $1");
