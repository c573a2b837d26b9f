/*
 * Lists the caller's friends; the 2 must match the number that PlayerPair.Save stores for Friends.
 */
namespace Trailvex.Server;

internal sealed class ListFriendships()
    : RelationshipList(SocialFunctions.ListFriendships, PlayerRelationshipType.Friends, "kind = 2");
