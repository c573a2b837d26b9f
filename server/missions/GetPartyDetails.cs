namespace Trailvex.Server;

[CloudFunction("GetPartyDetails")]
internal sealed class GetPartyDetails : IRoomFunction<GetPartyDetailsRequest, PartyDetailsResponse>
{
    public Task<PartyDetailsResponse> Run(Caller caller, GetPartyDetailsRequest request) => caller.World.Parties.Find(caller, request.PartyCode!);
}
