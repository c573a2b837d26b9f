/*
 * Turns each friend, block list and search operation into a call of one cloud function. Operations
 * on a single player go through Change, paged lists through List, and both of these, like the name
 * search, end in TryCall, which makes the call and logs a backend error. The class keeps no state
 * of its own: caching and paging are up to the caller, who passes the continuation token back in.
 */
using Trailvex.Client.Host;

namespace Trailvex.Client.Social;

/// <summary>Calls one cloud function for each operation. A backend error is logged, not thrown.</summary>
public class PlayerRelationshipService : PlayerRelationshipServiceBase
{
    public override FrameTask<(PlayerRelationshipResponse? Response, ExecuteFunctionError? Error)> CreateFriendRequestAsync(string targetTitlePlayerId) =>
        Change(SocialFunctions.SendFriendshipRequest, targetTitlePlayerId);

    public override FrameTask<(PlayerRelationshipResponse? Response, ExecuteFunctionError? Error)> AcceptFriendRequestAsync(string targetTitlePlayerId) =>
        Change(SocialFunctions.AcceptFriendshipRequest, targetTitlePlayerId);

    public override FrameTask<(PlayerRelationshipResponse? Response, ExecuteFunctionError? Error)> CancelFriendRequestAsync(string targetTitlePlayerId) =>
        Change(SocialFunctions.CancelFriendshipRequest, targetTitlePlayerId);

    public override FrameTask<(PlayerRelationshipResponse? Response, ExecuteFunctionError? Error)> DenyFriendRequestAsync(string targetTitlePlayerId) =>
        Change(SocialFunctions.DenyFriendshipRequest, targetTitlePlayerId);

    /// <summary>
    /// Drops the error, so a caller learns of a failure only through null. The cause is in the log
    /// by then.
    /// </summary>
    public override async FrameTask<PlayerRelationshipResponse?> BlockPlayerAsync(string targetTitlePlayerId) =>
        (await Change(SocialFunctions.AddPlayerToBlockList, targetTitlePlayerId)).Response;

    public override async FrameTask<PlayerRelationshipResponse?> UnblockPlayerAsync(string targetTitlePlayerId) =>
        (await Change(SocialFunctions.RemovePlayerFromBlockList, targetTitlePlayerId)).Response;

    public override FrameTask<(PlayerRelationshipResponse? Response, ExecuteFunctionError? Error)> UnfriendPlayerAsync(string targetTitlePlayerId) =>
        Change(SocialFunctions.RemoveFriendshipWithPlayer, targetTitlePlayerId);

    /// <summary>
    /// A null token asks for the first page. For a later page the caller passes the token that came
    /// with the page before.
    /// </summary>
    public override FrameTask<PlayerRelationshipsResponse?> FindSentFriendRequestsAsync(uint pageSize, string? continuationToken) =>
        List(SocialFunctions.ListSentFriendshipRequests, pageSize, continuationToken);

    public override FrameTask<PlayerRelationshipsResponse?> FindReceivedFriendRequestsAsync(uint pageSize, string? continuationToken) =>
        List(SocialFunctions.ListReceivedFriendshipRequests, pageSize, continuationToken);

    public override FrameTask<PlayerRelationshipsResponse?> FindFriendsAsync(uint pageSize, string? continuationToken) =>
        List(SocialFunctions.ListFriendships, pageSize, continuationToken);

    public override FrameTask<PlayerRelationshipsResponse?> FindBlockedPlayersAsync(uint pageSize, string? continuationToken) =>
        List(SocialFunctions.ListBlockedPlayers, pageSize, continuationToken);

    /// <summary>
    /// Returns null on a backend error. The search in PlayerRelationshipController passes that on
    /// for a new text and throws for a known one.
    /// </summary>
    public override async FrameTask<FindPlayerByDisplayNameResponse?> FindPlayersByDisplayNameFragment(
        string displayNameFragment, uint pageSize, string? continuationToken)
    {
        var request = new FindPlayerByDisplayNameRequest
        {
            DisplayNameFragment = displayNameFragment,
            PageSize = pageSize,
            ContinuationToken = continuationToken,
        };
        return (await TryCall(SocialFunctions.FindPlayersByDisplayName, request)).Response;
    }

    /// <summary>
    /// Keeps the error beside the response, because callers of the friend changes check both before
    /// they edit their lists.
    /// </summary>
    private FrameTask<(PlayerRelationshipResponse? Response, ExecuteFunctionError? Error)> Change(
        CloudFunction<PlayerRelationshipRequest, PlayerRelationshipResponse> function, string targetTitlePlayerId) =>
        TryCall(function, new() { TargetTitlePlayerId = targetTitlePlayerId });

    /// <summary>
    /// Reduces the result to the response, so null stands for a failed call and not for an empty
    /// list.
    /// </summary>
    private async FrameTask<PlayerRelationshipsResponse?> List(
        CloudFunction<PlayerRelationshipListRequest, PlayerRelationshipsResponse> function, uint pageSize, string? continuationToken) =>
        (await TryCall(function, new() { PageSize = pageSize, ContinuationToken = continuationToken })).Response;

    /// <summary>
    /// Gives the response with a null error on success, and a null response with the error on
    /// failure. The class constraint on TResponse is what allows null to mean that there is no
    /// response.
    /// </summary>
    private async FrameTask<(TResponse? Response, ExecuteFunctionError? Error)> TryCall<TRequest, TResponse>(
        CloudFunction<TRequest, TResponse> function, TRequest request) where TRequest : BaseJsonObject where TResponse : class
    {
        // There is no catch here: an exception thrown by the call itself reaches the caller,
        // unlike an error reported in the answer.
        var answer = await KelvadiPlayFabAPI.ExecuteFunctionAsync(function.With(request));
        if (answer.TryGetFunctionResponse<TResponse>(out var response, out var error))
            return (response, null);
        // The exception is built only to be logged, and carries the function's name so that the
        // log shows which operation failed.
        LogError(new RequestErrorException(function.Name, error));
        return (null, error);
    }
}
