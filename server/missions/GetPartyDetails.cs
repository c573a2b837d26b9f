/*
 * Looks up a party for the caller by the request's code, which must be set.
 */
namespace Trailvex.Server;

internal sealed class GetPartyDetails() : RoomFunction<GetPartyDetailsRequest, PartyDetailsResponse>(PartyFunctions.GetPartyDetails)
{
    public override Task<PartyDetailsResponse> Run(Caller caller, GetPartyDetailsRequest request) => caller.World.Parties.Find(caller, request.PartyCode!);
}
