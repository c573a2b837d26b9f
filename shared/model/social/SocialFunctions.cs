/*
 * Declares the cloud functions that search for players, change a relationship and list
 * relationships. A change names one target player and returns a relationship. Searches and lists
 * are paged: the caller starts with a null continuation token and passes back each returned token
 * until it gets null.
 */
namespace OskelShared.Package.Model.Social;

/// <summary>The cloud functions of friends and blocked players.</summary>
public static class SocialFunctions
{
    /// <summary>
    /// The request extends the list request, so the page size limits apply here too, but the
    /// response has no total count.
    /// </summary>
    public static readonly CloudFunction<FindPlayerByDisplayNameRequest, FindPlayerByDisplayNameResponse> FindPlayersByDisplayName = new();
    /// <summary>
    /// The functions that change a relationship share their types, so the compiler can't catch a
    /// call to the wrong one.
    /// </summary>
    public static readonly CloudFunction<PlayerRelationshipRequest, PlayerRelationshipResponse> SendFriendshipRequest = new();
    public static readonly CloudFunction<PlayerRelationshipRequest, PlayerRelationshipResponse> AcceptFriendshipRequest = new();
    public static readonly CloudFunction<PlayerRelationshipRequest, PlayerRelationshipResponse> DenyFriendshipRequest = new();
    public static readonly CloudFunction<PlayerRelationshipRequest, PlayerRelationshipResponse> CancelFriendshipRequest = new();
    public static readonly CloudFunction<PlayerRelationshipRequest, PlayerRelationshipResponse> RemoveFriendshipWithPlayer = new();
    public static readonly CloudFunction<PlayerRelationshipRequest, PlayerRelationshipResponse> AddPlayerToBlockList = new();
    public static readonly CloudFunction<PlayerRelationshipRequest, PlayerRelationshipResponse> RemovePlayerFromBlockList = new();
    public static readonly CloudFunction<PlayerRelationshipListRequest, PlayerRelationshipsResponse> ListFriendships = new();
    /// <summary>
    /// PlayerRelationshipType has one FriendRequest value for both directions, so the choice of
    /// list tells received requests from sent ones.
    /// </summary>
    public static readonly CloudFunction<PlayerRelationshipListRequest, PlayerRelationshipsResponse> ListReceivedFriendshipRequests = new();
    public static readonly CloudFunction<PlayerRelationshipListRequest, PlayerRelationshipsResponse> ListSentFriendshipRequests = new();
    public static readonly CloudFunction<PlayerRelationshipListRequest, PlayerRelationshipsResponse> ListBlockedPlayers = new();
}
