using Trailvex.Client.Host;

namespace Trailvex.Client.Social;

/// <summary>Makes the backend calls about friends. What is refused is logged, and comes back as the error.</summary>
public class PlayerRelationshipService : GameService<PlayerRelationshipService>
{
    public FrameTask<(PlayerRelationshipResponse? Response, ExecuteFunctionError? Error)> CreateFriendRequestAsync(string targetTitlePlayerId) =>
        Change(SocialFunctions.SendFriendshipRequest, targetTitlePlayerId);

    public FrameTask<(PlayerRelationshipResponse? Response, ExecuteFunctionError? Error)> AcceptFriendRequestAsync(string targetTitlePlayerId) =>
        Change(SocialFunctions.AcceptFriendshipRequest, targetTitlePlayerId);

    public FrameTask<(PlayerRelationshipResponse? Response, ExecuteFunctionError? Error)> CancelFriendRequestAsync(string targetTitlePlayerId) =>
        Change(SocialFunctions.CancelFriendshipRequest, targetTitlePlayerId);

    public FrameTask<(PlayerRelationshipResponse? Response, ExecuteFunctionError? Error)> DenyFriendRequestAsync(string targetTitlePlayerId) =>
        Change(SocialFunctions.DenyFriendshipRequest, targetTitlePlayerId);

    public FrameTask<(PlayerRelationshipResponse? Response, ExecuteFunctionError? Error)> UnfriendPlayerAsync(string targetTitlePlayerId) =>
        Change(SocialFunctions.RemoveFriendshipWithPlayer, targetTitlePlayerId);

    private async FrameTask<(PlayerRelationshipResponse? Response, ExecuteFunctionError? Error)> Change(
        CloudFunction<PlayerRelationshipRequest, PlayerRelationshipResponse> function, string targetTitlePlayerId)
    {
        var answer = await KelvadiPlayFabAPI.ExecuteFunctionAsync(function.With(new() { TargetTitlePlayerId = targetTitlePlayerId }));
        if (answer.TryGetFunctionResponse<PlayerRelationshipResponse>(out var response, out var error))
            return (response, null);
        LogError(function.Name, error);
        return (null, error);
    }
}
