using Trailvex.Client.Host;

namespace Trailvex.Client.Matchmaking;

/// <summary>Makes the backend calls of matchmaking.</summary>
public class MatchmakingService : GameService<MatchmakingService>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(MatchmakingService));
    private static readonly TimeSpan pauseBetweenPolls = TimeSpan.FromSeconds(0.5);

    /// <summary>Joins a match and polls, without a timeout, until it has a server.</summary>
    /// <exception cref="RequestErrorException">A request fails.</exception>
    public async FrameTask<JoinMatchResponse> JoinMatch(Nickname nickname, ScheduledRunType runType, string? contentDefId, string? missionAreaId)
    {
        var function = MatchmakingFunctions.JoinMatch;
        var match = await CallFunction(
            function, new JoinMatchRequest { Nickname = nickname, RunType = runType, ContentDefinitionId = contentDefId, MissionAreaId = missionAreaId });
        if (match.MultiplayerServer == null)
            log.Warn(
                $"{function} completed but received no server details!\nThe client will now call GetMatchById on a fixed interval to connect.\n(Playfab is "
                + "likely creating a new server instance. This could take up to 4 mins)");
        while (match.MultiplayerServer == null)
        {
            await FrameTask.Delay(pauseBetweenPolls);
            log.Info("Retrying via GetMatchById");
            match = await GetMatchById(match.MatchId);
        }
        return match;
    }

    /// <summary>The response's server is null while it is starting.</summary>
    /// <exception cref="RequestErrorException">The request fails.</exception>
    public FrameTask<JoinMatchResponse> GetMatchById(string? matchId) =>
        CallFunction(MatchmakingFunctions.GetMatchById, new GetMatchByIdRequest { MatchId = matchId });
}
