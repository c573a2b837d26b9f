namespace Trailvex.Server;

[CloudFunction("GetRunRewardsForMatchId", SettlesRun = true)]
internal sealed class GetRunRewardsForMatchId : ICloudFunction<GetRunRewardsRequest, GetRunRewardsResponse>
{
    /// <summary>A match that the player was never in gives an empty record: an error would stop the client's start.</summary>
    public async FrameTask<GetRunRewardsResponse> Run(Call call, GetRunRewardsRequest request)
    {
        var response = call.World.Matches.SummaryOf(call.Player.TitlePlayerId, request.MatchId!) ?? new();
        (response.MatchId, response.TitlePlayerId) = (request.MatchId, call.Player.TitlePlayerId);
        response.Rewards = await call.Player.GetRunRewardsForMatch(request.MatchId!);
        return response;
    }
}
