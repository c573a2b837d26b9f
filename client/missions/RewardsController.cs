using Trailvex.Client.Host;
using Trailvex.Client.Player;

namespace Trailvex.Client.Missions;

/// <summary>Caches the last run's rewards until the player has seen them, and shows reward pages.</summary>
public partial class RewardsController : GameController<RewardsController>, IBootstrapController, IInitializableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(RewardsController));

    /// <summary>The last match's rewards; null once the player has seen them.</summary>
    public GetRunRewardsResponse? LastMatchDetails { get; set; }

    /// <summary>Whether the last match has rewards that the player has not seen.</summary>
    public bool HasPreviousRunRewards => LastMatchDetails is { RewardsCount: > 0 };

    /// <summary>A display that a restart has interrupted never ends, so nothing may wait for it.</summary>
    public void Initialize() => (LastMatchDetails, RunningDisplay, Totals, displays) = (null, FrameTask.CompletedTask, FrameTask<bool>.FromResult(true), new());

    public List<BootstrappingOperation> CreateOperations() =>
        [new(BootstrappingOperationPhase.Regular, GetPreviousMatchRunRewards, nameof(GetPreviousMatchRunRewards), 1, allowFailure: false)];

    /// <summary>Fetches the last match's rewards, if there is a last match.</summary>
    /// <exception cref="RequestErrorException">The request fails.</exception>
    public async FrameTask GetPreviousMatchRunRewards()
    {
        if (PlayerCustomDataController.Instance.LastMatchID is { Length: > 0 } matchId)
        {
            LastMatchDetails = await GetRewardsForMatch(matchId);
            PlayerController.Instance.MarkRunResultsStale();
        }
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
