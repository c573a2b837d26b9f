using Trailvex.Client.Host;
using Trailvex.Client.Missions;
using Trailvex.Client.Run;

namespace Trailvex.Client.Matchmaking;

// Joining and rejoining matches through the backend.
public partial class MatchmakingController
{
    private const float PlayerListTimeout = 12;

    /// <summary>Finds a match in the current mission area. Null when the request fails.</summary>
    public FrameTask<JoinMatchResponse?> JoinMatchSolo()
    {
        log.Info("Attempting to join a match as a single player");
        return JoinMatch(MissionAreasController.Instance.CurrentMissionArea, null);
    }

    /// <summary>Finds a match that plays this mission. Null when the request fails.</summary>
    public FrameTask<JoinMatchResponse?> JoinMatchSoloForced(ContentDefinition? forcedContent)
    {
        if (forcedContent != null)
            log.Info($"Attempting to join a match as a single player with a forced content def:\n{forcedContent.Name}");
        else
            log.Error("Attempting to join a match as a single player with a forced content def, but nothing was forced!\nContinuing with regular matchmaking.");
        return JoinMatch(null, forcedContent);
    }

    /// <summary>Null when the request fails, after the error has been shown to the player.</summary>
    public async FrameTask<JoinMatchResponse?> JoinMatch(MissionArea? missionArea, ContentDefinition? forcedContent)
    {
        try
        {
            return await MatchmakingService.Instance.JoinMatch(Nickname.Default, ScheduledRunType.BATTLE, forcedContent?.Id, missionArea?.Id);
        }
        catch (RequestErrorException e)
        {
            PushGenericErrorToast(e);
            return null;
        }
    }

    /// <summary>Reconnects the player to a running match. Null when the match has ended or can't be joined.</summary>
    public async FrameTask<JoinMatchResponse?> RejoinMatchWithMatchId(string matchId)
    {
        if (await FindMatch(matchId) is not { } match)
        {
            log.Warn("Could not find a match to rejoin! This may mean the match we're trying to rejoin has ended.");
            return null;
        }

        try
        {
            if (!await ActiveRunController.Instance.CreateMatchedRun(match))
                return null;
            await WaitForPlayerList();
        }
        catch (Exception e) when (e is PlayerBannedException or InvalidSessionTicketException)
        {
            return null;
        }

        downstreamController.SimulateReceivedMessage(new LobbyEndDetail());
        RejoinedMatch?.Invoke();
        log.Info($"Match to join: ID:{match.ContentDefinitionId}");
        return match;
    }

    private static async FrameTask<JoinMatchResponse?> FindMatch(string matchId)
    {
        try
        {
            return await MatchmakingService.Instance.GetMatchById(matchId);
        }
        catch (RequestErrorException e) when (e.ErrorCode
            is PlayFabErrorCode.InvalidParams
            or PlayFabErrorCode.MatchmakingMatchNotFound
            or PlayFabErrorCode.MatchmakingMemberProfileInvalid)
        {
            return null;
        }
    }

    /// <summary>Waits for the match's player list. On a timeout, ends the run and throws.</summary>
    private async FrameTask WaitForPlayerList()
    {
        var activeRun = ActiveRunController.Instance;
        var run = activeRun.CurrentRun;
        if (run is { HasInitialPlayerList: false })
        {
            try
            {
                await downstreamController.WaitForMessage<PlayerListDetail>(PlayerListTimeout, CancellationToken.None);
            }
            catch (OperationCanceledException)
            {
                // The timeout is reported below.
            }
        }

        await FrameTask.NextFrame();
        if (run is { HasInitialPlayerList: true } && activeRun.CurrentRun == run)
            return;

        if (activeRun.CurrentRun == run)
            activeRun.EndRun(RunEndReason.Connection_Error);
        LogErrorThenThrow(new("Client timed out waiting for players list.", PlayFabErrorCode.Unknown, null));
    }
}
