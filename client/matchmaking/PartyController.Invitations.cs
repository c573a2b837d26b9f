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

    /// <summary>The invitations that still hold, asked for when those that are known are too old.</summary>
    /// <exception cref="RequestErrorException">The backend refuses; the next call asks again.</exception>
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

    /// <summary>Forgets one that has been followed.</summary>
    public void RemoveInvite(string? partyCode)
    {
        foreach (var invite in CachedInvites.List.Where(invite => invite.PartyCode == partyCode).Take(1).ToList())
            CachedInvites.Remove(invite);
        ShowInviteCount();
    }

    private void ShowInviteCount() => DataStore.Set(DataPaths.MissionInviteCount, CachedInvites.List.Count);
}
