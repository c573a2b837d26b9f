/*
 * Lists open requests that the caller has sent.
 */
namespace Trailvex.Server;

internal sealed class ListSentFriendshipRequests()
    : RelationshipList(SocialFunctions.ListSentFriendshipRequests, PlayerRelationshipType.FriendRequest, "kind = 1 AND asked_by = $1");
