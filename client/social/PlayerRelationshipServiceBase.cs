/*
 * Declares the asynchronous friend calls that a concrete service must supply, so that callers can
 * work against a backend or against PlayerRelationshipTestService alike. Calls that change a
 * relationship name the other player by title player id, while the searches ask for one page at a
 * time.
 */
using Trailvex.Client.Host;

namespace Trailvex.Client.Social;

/// <summary>The backend's friend system. A failed call returns a null response, along with the error where the result is a tuple.</summary>
public abstract class PlayerRelationshipServiceBase : GameService<PlayerRelationshipService>
{
    public abstract FrameTask<(PlayerRelationshipResponse? Response, ExecuteFunctionError? Error)> CreateFriendRequestAsync(string targetTitlePlayerId);
    public abstract FrameTask<(PlayerRelationshipResponse? Response, ExecuteFunctionError? Error)> AcceptFriendRequestAsync(string targetTitlePlayerId);
    public abstract FrameTask<(PlayerRelationshipResponse? Response, ExecuteFunctionError? Error)> CancelFriendRequestAsync(string targetTitlePlayerId);
    public abstract FrameTask<(PlayerRelationshipResponse? Response, ExecuteFunctionError? Error)> DenyFriendRequestAsync(string targetTitlePlayerId);
    /// <summary>
    /// Blocking and unblocking carry no error beside the response, so a caller learns of a failure
    /// from the null alone and can't tell its cause.
    /// </summary>
    public abstract FrameTask<PlayerRelationshipResponse?> BlockPlayerAsync(string targetTitlePlayerId);
    public abstract FrameTask<PlayerRelationshipResponse?> UnblockPlayerAsync(string targetTitlePlayerId);
    public abstract FrameTask<(PlayerRelationshipResponse? Response, ExecuteFunctionError? Error)> UnfriendPlayerAsync(string targetTitlePlayerId);
    /// <summary>
    /// The searches page by token: the response's ContinuationToken is what the next call passes
    /// in. FriendsView reads a null token in a response as the end of the list.
    /// </summary>
    public abstract FrameTask<PlayerRelationshipsResponse?> FindSentFriendRequestsAsync(uint pageSize, string? continuationToken);
    public abstract FrameTask<PlayerRelationshipsResponse?> FindReceivedFriendRequestsAsync(uint pageSize, string? continuationToken);
    public abstract FrameTask<PlayerRelationshipsResponse?> FindFriendsAsync(uint pageSize, string? continuationToken);
    public abstract FrameTask<PlayerRelationshipsResponse?> FindBlockedPlayersAsync(uint pageSize, string? continuationToken);

    public abstract FrameTask<FindPlayerByDisplayNameResponse?> FindPlayersByDisplayNameFragment(
        string displayNameFragment, uint pageSize, string? continuationToken);
}
