namespace Trailvex.Server;

[CloudFunction("ListMissionInvitesFromFriends")]
internal sealed class ListMissionInvitesFromFriends : IRoomFunction<ListMissionInvitesRequest, ListMissionInvitesResponse>
{
    public async Task<ListMissionInvitesResponse> Run(Caller caller, ListMissionInvitesRequest request) =>
        new(await caller.World.Parties.InvitationsOf(caller));
}
