namespace Trailvex.Client;

/// <summary>Makes the backend calls about friends. What is refused is logged, and comes back as the error.</summary>
public class PlayerRelationshipService : GameService<PlayerRelationshipService>
{
    public FrameTask<(PlayerRelationshipResponse? Response, ExecuteFunctionError? Error)> CreateFriendRequestAsync(string targetTitlePlayerId) =>
        Change("SendFriendshipRequest", targetTitlePlayerId);

    public FrameTask<(PlayerRelationshipResponse? Response, ExecuteFunctionError? Error)> AcceptFriendRequestAsync(string targetTitlePlayerId) =>
        Change("AcceptFriendshipRequest", targetTitlePlayerId);

    public FrameTask<(PlayerRelationshipResponse? Response, ExecuteFunctionError? Error)> CancelFriendRequestAsync(string targetTitlePlayerId) =>
        Change("CancelFriendshipRequest", targetTitlePlayerId);

    public FrameTask<(PlayerRelationshipResponse? Response, ExecuteFunctionError? Error)> DenyFriendRequestAsync(string targetTitlePlayerId) =>
        Change("DenyFriendshipRequest", targetTitlePlayerId);

    public FrameTask<(PlayerRelationshipResponse? Response, ExecuteFunctionError? Error)> UnfriendPlayerAsync(string targetTitlePlayerId) =>
        Change("RemoveFriendshipWithPlayer", targetTitlePlayerId);

    private async FrameTask<(PlayerRelationshipResponse? Response, ExecuteFunctionError? Error)> Change(string functionName, string targetTitlePlayerId)
    {
        var answer = await KelvadiPlayFabAPI.ExecuteFunctionAsync(new ExecuteFunctionRequest
        {
            FunctionName = functionName,
            FunctionParameter = new PlayerRelationshipRequest { TargetTitlePlayerId = targetTitlePlayerId },
        });
        if (answer.TryGetFunctionResponse<PlayerRelationshipResponse>(out var response, out var error))
            return (response, null);
        LogError(functionName, error);
        return (null, error);
    }
}
