/*
 * Wraps the invitations that the world's parties list for the caller in a response, without
 * filtering them here.
 */
namespace Trailvex.Server;

internal sealed class ListMissionInvitesFromFriends()
    : RoomFunction<ListMissionInvitesRequest, ListMissionInvitesResponse>(PartyFunctions.ListMissionInvitesFromFriends)
{
    public override async Task<ListMissionInvitesResponse> Run(Caller caller, ListMissionInvitesRequest request) =>
        new(await caller.World.Parties.InvitationsOf(caller));
}
