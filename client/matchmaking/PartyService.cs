using Trailvex.Client.Host;

namespace Trailvex.Client.Matchmaking;

/// <summary>Makes the backend calls of parties.</summary>
public class PartyService : GameService<PartyService>
{
    private const int MaxPolls = 6;

    private static readonly ILog log = LogManager.GetLogger(nameof(PartyService));
    private static readonly TimeSpan pauseBetweenPolls = TimeSpan.FromSeconds(0.5);

    /// <summary>Creates a party and polls for its server, up to <see cref="MaxPolls"/> times.</summary>
    /// <exception cref="RequestErrorException">A request fails, or the server doesn't start in time.</exception>
    public async FrameTask<PartyDetailsResponse> StartNewParty(string? missionAreaId)
    {
        var function = PartyFunctions.StartNewParty;
        var party = await CallFunction(function, new StartNewPartyRequest { MissionAreaId = missionAreaId });
        if (party.PartyServer == null)
            log.Warn(
                $"{function} completed but received no server details!\nThe client will now call GetPartyDetails on a fixed interval to connect.\n(Playfab "
                + "is likely creating a new server instance. This could take up to 4 mins)");
        for (var poll = 0; poll < MaxPolls && party.PartyServer == null; poll++)
        {
            await FrameTask.Delay(pauseBetweenPolls);
            log.Info("Retrying via GetPartyDetails");
            party = await GetPartyDetails(party.PartyCode);
        }

        if (party.PartyServer == null)
            LogErrorThenThrow(new(function.Name, PlayFabErrorCode.ServerFailedToStart, "The party server did not start in time."));
        return party;
    }

    /// <exception cref="RequestErrorException">There is no such party, or the request fails.</exception>
    public FrameTask<PartyDetailsResponse> GetPartyDetails(string? code) =>
        CallFunction(PartyFunctions.GetPartyDetails, new GetPartyDetailsRequest { PartyCode = code });

    /// <exception cref="RequestErrorException">The request fails.</exception>
    public FrameTask<ListMissionInvitesResponse> ListReceivedAndUnexpiredInvitationsAsync() =>
        CallFunction(PartyFunctions.ListMissionInvitesFromFriends, new ListMissionInvitesRequest());
}
