/*
 * Loads a list of friend requests and keeps its content inactive while there is nothing to show.
 * Refresh hides and empties the list, loads the first page, and reveals the content if the
 * response counts any requests. Accepting or denying the last row hides it again. Showing and
 * hiding can overlap, so isShown and hides tell a finished fade whether it is still the latest.
 */
namespace Trailvex.Client.Social;

/// <summary>Base of the two lists of friend requests. A list without requests hides itself, with its heading.</summary>
public abstract class FriendRequestsListHandler : PlayerListViewBase
{
    /// <summary>Cleared as soon as a hide starts, while the content is still active.</summary>
    private bool isShown;
    private int hides;

    /// <summary>Whether the last refresh succeeded and returned no rows.</summary>
    internal bool IsKnownEmpty { get; private set; }

    protected abstract uint PageSize { get; }

    public override FrameTask Show()
    {
        if (isShown)
            return FrameTask.CompletedTask;
        // For an empty list, the refresh below hides the content again and interrupts this fade;
        // the returned task still completes.
        var fade = Reveal();
        if (AllEntries.Count == 0)
            OnRefresh();
        return fade;
    }

    public override async FrameTask Hide()
    {
        isShown = false;
        var hide = ++hides;
        await base.Hide();
        // Only the newest hide may deactivate the content. If hide 2 interrupts hide 1, the first
        // resumes early, finds 1 against 2 and leaves the second fade to finish.
        if (hide == hides && !isShown && this.Exists())
            ContentRoot.SceneObject.SetActive(false);
    }

    public override async FrameTask Refresh()
    {
        IsKnownEmpty = false;
        ShowLoadingWheel(true);
        Hide().Forget();
        await base.Refresh();
        // Read after base.Refresh, which raises the number; an earlier value would make this load
        // look outdated.
        var refresh = RefreshNumber;
        var page = await GetNextPageAsync(ListRequests(currentPage, true), PageSize);
        // A newer refresh now owns the loading wheel and IsKnownEmpty, so leave both alone.
        if (!IsCurrent(refresh))
            return;
        ShowLoadingWheel(false);
        IsKnownEmpty = page != null && AllEntries.Count == 0;
        if (page is { TotalCount: > 0 })
            await Reveal();
    }

    /// <summary>
    /// AddPage has already advanced currentPage past the pages that returned players.
    /// </summary>
    public override void GetNextPage() => GetNextPageAsync(ListRequests(currentPage, false), PageSize).Forget();

    public override FrameTask<PlayerRelationshipResponse?> AcceptFriendRequest(PlayerListItem item) => HideIfEmptiedBy(base.AcceptFriendRequest(item));

    public override FrameTask<PlayerRelationshipResponse?> DenyFriendRequest(PlayerListItem item) => HideIfEmptiedBy(base.DenyFriendRequest(item));

    protected abstract FrameTask<PlayerRelationshipsResponse> ListRequests(uint page, bool refresh);

    private FrameTask Reveal()
    {
        isShown = true;
        ContentRoot.SceneObject.SetActive(true);
        return Fade(visible: true);
    }

    private async FrameTask<PlayerRelationshipResponse?> HideIfEmptiedBy(FrameTask<PlayerRelationshipResponse?> change)
    {
        var response = await change;
        // On success the row is already despawned here.
        if (AllEntries.Count == 0 && this.Exists())
            Hide().Forget();
        return response;
    }
}
