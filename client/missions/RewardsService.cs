using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

/// <summary>Asks the backend what a run has earned.</summary>
public class RewardsService : GameService<RewardsService>
{
    public FrameTask<GetRunRewardsResponse> GetRewardsForMatch(string matchId) =>
        CallFunction(RewardFunctions.GetRunRewardsForMatchId, new GetRunRewardsRequest { MatchId = matchId });
}
