namespace Trailvex.Server;

[CloudFunction("StartNewParty")]
internal sealed class StartNewParty : IRoomFunction<StartNewPartyRequest, PartyDetailsResponse>
{
    public Task<PartyDetailsResponse> Run(Caller caller, StartNewPartyRequest request) => caller.World.Parties.Start(caller, request.MissionAreaId);
}
