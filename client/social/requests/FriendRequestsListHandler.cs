namespace Trailvex.Client.Social;

/// <summary>Base of the two lists of friend requests. A refresh hides a list without requests, with its heading.</summary>
public abstract class FriendRequestsListHandler : PlayerListViewBase
{
    /// <summary>Cleared as soon as a hide starts, while the content is still active.</summary>
    private bool isShown;
    private int hides;

    private bool isLoaded;

    /// <summary>Whether the last refresh succeeded, and the list is hidden for want of requests.</summary>
    internal bool IsKnownEmpty => isLoaded && !isShown;

    protected abstract uint PageSize { get; }

    public override FrameTask Show()
    {
        if (isShown)
            return FrameTask.CompletedTask;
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
        if (hide == hides && !isShown && this.Exists())
            ContentRoot.SceneObject.SetActive(false);
    }

    public override async FrameTask Refresh()
    {
        isLoaded = false;
        ShowLoadingWheel(true);
        Hide().Forget();
        await base.Refresh();
        var refresh = RefreshNumber;
        var page = await GetNextPageAsync(ListRequests(currentPage, true), PageSize);
        if (!IsCurrent(refresh))
            return;
        ShowLoadingWheel(false);
        isLoaded = page != null;
        if (page is { TotalCount: > 0 })
            await Reveal();
    }

    public override void GetNextPage() => GetNextPageAsync(ListRequests(currentPage, false), PageSize).Forget();

    protected abstract FrameTask<PlayerRelationshipsResponse> ListRequests(uint page, bool refresh);

    private FrameTask Reveal()
    {
        isShown = true;
        ContentRoot.SceneObject.SetActive(true);
        return Fade(visible: true);
    }
}
