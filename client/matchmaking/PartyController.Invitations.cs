using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Matchmaking;

// Friends' invitations to their parties.
public partial class PartyController
{
    private const uint InvitesDuration = 10;

    private CachedList<MissionInvitationDetail>? cachedInvites;
    private bool hasListingFailed;

    public CachedList<MissionInvitationDetail> CachedInvites => cachedInvites ??= new(InvitesDuration);

    /// <summary>The unexpired invitations, from the cache unless it is stale or <paramref name="refresh"/> is set.</summary>
    /// <exception cref="RequestErrorException">The request fails; the next call retries.</exception>
    public async FrameTask<IReadOnlyList<MissionInvitationDetail>> ListMissionInvitesFromFriends(bool refresh)
    {
        if (refresh || hasListingFailed || !CachedInvites.IsValid())
        {
            CachedInvites.Clear();
            hasListingFailed = true;
            var answer = await PartyService.Instance.ListReceivedAndUnexpiredInvitationsAsync();
            hasListingFailed = false;
            CachedInvites.Set(answer.Invitations);
        }

        ShowInviteCount();
        return CachedInvites.List;
    }

    /// <summary>Removes an invitation once it is accepted.</summary>
    public void RemoveInvite(string? partyCode)
    {
        if (CachedInvites.List.FirstOrDefault(invite => invite.PartyCode == partyCode) is { } accepted)
            CachedInvites.Remove(accepted);
        else
            log.Error($"Failed to remove Cached Invites entry with party code: {partyCode}\r\nNo cached invitation has this code.");
        ShowInviteCount();
    }

    private void ShowInviteCount() => DataStore.Set(DataPaths.MissionInviteCount, CachedInvites.List.Count);
}
