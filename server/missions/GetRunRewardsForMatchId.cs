namespace Trailvex.Server;

internal sealed class GetRunRewardsForMatchId() : RoomFunction<GetRunRewardsRequest, GetRunRewardsResponse>(RewardFunctions.GetRunRewardsForMatchId)
{
    /// <summary>A match that the player was never in gives an empty record: an error would stop the client's start.</summary>
    public override async Task<GetRunRewardsResponse> Run(Caller caller, GetRunRewardsRequest request)
    {
        var (world, player, match) = (caller.World, caller.TitlePlayerId, request.MatchId!);
        await world.Matches.Settle(player);
        var response = world.Matches.SummaryOf(player, match) ?? new();
        (response.MatchId, response.TitlePlayerId) = (match, player);
        response.Rewards = await world.Players.Use(player, call => call.Player.GetRunRewardsForMatch(match));
        return response;
    }
}
