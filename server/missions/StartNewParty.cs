/*
 * Passes the caller and the requested area to the world's parties, which start the party.
 */
namespace Trailvex.Server;

internal sealed class StartNewParty() : RoomFunction<StartNewPartyRequest, PartyDetailsResponse>(PartyFunctions.StartNewParty)
{
    public override Task<PartyDetailsResponse> Run(Caller caller, StartNewPartyRequest request) => caller.World.Parties.Start(caller, request.MissionAreaId);
}
