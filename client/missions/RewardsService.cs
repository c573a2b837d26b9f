using Trailvex.Client.Host;

namespace Trailvex.Client.Missions;

/// <summary>Asks the backend what a run has earned.</summary>
public class RewardsService : GameService<RewardsService>
{
    public FrameTask<GetRunRewardsResponse> GetRewardsForMatch(string matchId) =>
        CallFunction(RewardFunctions.GetRunRewardsForMatchId, new GetRunRewardsRequest { MatchId = matchId });
}
