namespace Trailvex.Client;

/// <summary>Shows the rewards that the player has earned.</summary>
public partial class RewardsController : GameController<RewardsController>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(RewardsController));

    public async FrameTask<GetRunRewardsResponse> GetRewardsForMatch(string matchId)
    {
        var answer = await RewardsService.Instance.GetRewardsForMatch(matchId);
        log.Info($"Retrieved {answer.RewardsCount} rewards from match: {matchId}");
        return answer;
    }
}
