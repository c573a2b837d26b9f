namespace OskelShared.Package.Model.Matchmaking.Party;

/// <summary>The cloud functions of parties.</summary>
public static class PartyFunctions
{
    public static readonly CloudFunction<StartNewPartyRequest, PartyDetailsResponse> StartNewParty = new();
    public static readonly CloudFunction<GetPartyDetailsRequest, PartyDetailsResponse> GetPartyDetails = new();
    public static readonly CloudFunction<ListMissionInvitesRequest, ListMissionInvitesResponse> ListMissionInvitesFromFriends = new();
}
