using Trailvex.Client.Host;
using Trailvex.Client.UI;

namespace Trailvex.Client.Matchmaking;

// The commands that the client sends to the party server.
public partial class PartyController
{
    /// <summary>Returns whether the player is ready afterwards.</summary>
    public FrameTask<bool> ToggleReadyStatus() => SetReadyStatus(LocalPlayer is not { Ready: true });

    /// <summary>Returns whether the player is ready afterwards, which a command whose answer is lost may have changed.</summary>
    public async FrameTask<bool> SetReadyStatus(bool ready)
    {
        if (!IsInParty)
        {
            log.Warn("Trying to change ready status, but this players is not in a party! Doing nothing");
            return false;
        }

        await WaitForPendingConnection();
        log.Info($"Changing players ready status to {ready}");
        if (await Send(new SetReadyStatus { Ready = ready }, PlayFabErrorCode.PartyConflict))
            LocalPlayer?.Ready = ready;
        return LocalPlayer is { Ready: true };
    }

    /// <summary>Sets the party's mission area; only the leader may. The local copy changes when the server's message arrives.</summary>
    public async FrameTask<bool> SetPartyMissionArea(MissionArea? missionArea)
    {
        if (!IsInParty)
        {
            log.Warn("Trying to set a party mission area, but this players is not in a party! Doing nothing");
            return false;
        }
        if (!IsPartyLeader)
        {
            log.Warn("Trying to set a party mission area, but this player is not the party leader! Doing nothing");
            return false;
        }

        await WaitForPendingConnection();
        return await Send(
            new SetPartyMissionAreaIdRequest { MissionAreaId = missionArea?.Id, PartyCode = PartyCode },
            PlayFabErrorCode.InvalidParams, PlayFabErrorCode.EntityNotAllowed, PlayFabErrorCode.PartyUnauthorized, PlayFabErrorCode.PartyConflict);
    }

    /// <summary>Sends a command and returns whether it succeeded.</summary>
    /// <param name="refusals">Expected error codes. A toast shows them, as it does a lost connection; any other is logged as fatal.</param>
    private async FrameTask<bool> Send(BaseServerCommand command, params PlayFabErrorCode[] refusals)
    {
        try
        {
            await DownstreamController.Instance.SendAndWaitForResponse<SuccessVoid>(command);
            return true;
        }
        catch (RequestErrorException) when (!IsInParty || GameSession.IsOver)
        {
            // Leaving the party or restarting closes the connection, which fails the commands that wait for an answer.
            return false;
        }
        catch (RequestErrorException e)
        {
            if (e.IsConnectionLost || refusals.Contains(e.ErrorCode))
                PushGenericErrorToast(e);
            else
                log.FatalUnknownErrorCode(e);
            return false;
        }
    }
}
