using Trailvex.Client.Host;
using Trailvex.Client.Player;

namespace Trailvex.Client.Missions;

/// <summary>Remembers what the last run has earned until the player has seen it, and shows rewards.</summary>
public partial class RewardsController : GameController<RewardsController>, IBootstrapController, IInitializableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(RewardsController));

    /// <summary>Null once the player has seen them.</summary>
    public GetRunRewardsResponse? LastMatchDetails { get; set; }

    /// <summary>Whether the last match has rewards that the player has not seen.</summary>
    public bool HasPreviousRunRewards => LastMatchDetails is { RewardsCount: > 0 };

    /// <summary>A display that a restart has interrupted never ends, so nothing may wait for it.</summary>
    public void Initialize() => (LastMatchDetails, RunningDisplay, displays) = (null, FrameTask.CompletedTask, new());

    public List<BootstrappingOperation> CreateOperations() =>
        [new(BootstrappingOperationPhase.Regular, GetPreviousMatchRunRewards, nameof(GetPreviousMatchRunRewards), 1, allowFailure: false)];

    /// <summary>Fetches what the last match has earned, if there is one.</summary>
    /// <exception cref="RequestErrorException">The backend refuses.</exception>
    public async FrameTask GetPreviousMatchRunRewards()
    {
        if (PlayerCustomDataController.Instance.LastMatchID is { Length: > 0 } matchId)
            LastMatchDetails = await GetRewardsForMatch(matchId);
    }

    public async FrameTask<GetRunRewardsResponse> GetRewardsForMatch(string matchId)
    {
        var answer = await RewardsService.Instance.GetRewardsForMatch(matchId);
        log.Info($"Retrieved {answer.RewardsCount} rewards from match: {matchId}");
        return answer;
    }

    /// <summary>Clears the last match, here and in the user data.</summary>
    public void MarkLastMatchSeen()
    {
        LastMatchDetails = null;
        var userData = PlayerCustomDataController.Instance;
        userData.LastMatchID = "";
        userData.LastMatchEstimatedEndTimestamp = DateTime.MinValue;
    }
}
