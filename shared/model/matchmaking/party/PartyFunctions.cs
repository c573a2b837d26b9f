/*
 * Declares the cloud functions for parties and invitations; starting a party and fetching one give
 * the same type of response.
 */
namespace OskelShared.Package.Model.Matchmaking.Party;

public static class PartyFunctions
{
    public static readonly CloudFunction<StartNewPartyRequest, PartyDetailsResponse> StartNewParty = new();
    public static readonly CloudFunction<GetPartyDetailsRequest, PartyDetailsResponse> GetPartyDetails = new();
    public static readonly CloudFunction<ListMissionInvitesRequest, ListMissionInvitesResponse> ListMissionInvitesFromFriends = new();
}
