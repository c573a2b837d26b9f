using Trailvex.Client.UI;

namespace Trailvex.Client.Social;

// Paging. The "listening" row, half a page before the end, loads the next page when it scrolls into view.
public abstract partial class PlayerListViewBase
{
    /// <summary>The number of pages added since the last refresh, and so the index of the next one.</summary>
    protected uint currentPage;

    private PlayerListItem? listeningListItem;

    /// <summary>Incremented whenever the list is emptied. A load that began under an earlier value is discarded.</summary>
    protected int RefreshNumber { get; private set; }

    /// <summary>Starts loading the next page.</summary>
    public virtual void GetNextPage() { }

    /// <summary>Adds the rows of a page. Null when the request has failed, or the list was emptied meanwhile.</summary>
    public virtual async FrameTask<PlayerRelationshipsResponse?> GetNextPageAsync(FrameTask<PlayerRelationshipsResponse> getListTask, uint pageSize)
    {
        var refresh = RefreshNumber;
        StopListening();
        try
        {
            var response = await getListTask;
            if (response == null || !IsCurrent(refresh))
                return null;
            AddPage(response.Relationships, (row, player) => row.Setup(player, response.RelationshipType), response.ContinuationToken, pageSize);
            return response;
        }
        catch (Exception e)
        {
            OnPageFailed(e, refresh);
            return null;
        }
    }

    /// <summary>False leaves the player out of the list.</summary>
    public virtual bool IsValidEntry(PlayerRelationshipDetail relationshipDetail) => true;

    /// <summary>Empties the list and discards any page that is still loading.</summary>
    public override void DespawnAll()
    {
        ClearRows();
        ShowLoadingWheel(false);
    }

    /// <summary>Removes a row. If it was the listening row, its neighbour takes over.</summary>
    public override void Despawn(ListItem entity)
    {
        var index = AllEntries.IndexOf(entity);
        var wasListening = entity == listeningListItem && listeningListItem.dynamicVisibilityRect.onBecameVisible != null;
        if (entity == listeningListItem)
        {
            StopListening();
            listeningListItem = null;
        }
        base.Despawn(entity);
        if (wasListening)
            ListenFromNextFrame(() => RowNear(index), loadIfReached: true).Forget();
    }

    protected bool IsCurrent(int refreshNumber) => refreshNumber == RefreshNumber && this.Exists();

    /// <summary>Adds a page's rows, skipping players who are already listed: a restarted pager returns its pages again.</summary>
    protected void AddPage<T>(List<T> players, Action<PlayerListItem, T> setUp, string? continuationToken, uint pageSize) where T : PlayerRelationshipDetail
    {
        if (players.Count > 0)
            currentPage++;
        var listed = AllEntries.Select(row => ((PlayerListItem)row).RelationshipDetail.TitlePlayerId).ToHashSet();
        foreach (var player in players.Where(player => (player.TitlePlayerId == null || listed.Add(player.TitlePlayerId)) && IsValidEntry(player)))
            setUp((PlayerListItem)CreateOrUpdateFromPool(), player);
        if (continuationToken != null)
            ListenFromNextFrame(() => RowNear(AllEntries.Count - (int)(pageSize / 2)), loadIfReached: players.Count > 0).Forget();
    }

    /// <summary>Logs the error and re-arms the listening row, so that scrolling back to it retries the load.</summary>
    protected void OnPageFailed(Exception error, int refreshNumber)
    {
        if (error is OperationCanceledException)
            return; // the session has ended
        log.Error(error.ToString());
        if (IsCurrent(refreshNumber))
            ListenFromNextFrame(() => listeningListItem, loadIfReached: false).Forget();
    }

    protected void StopListening()
    {
        if (listeningListItem is not { dynamicVisibilityRect: var visibility })
            return;
        visibility.onBecameVisible -= GetNextPage;
        visibility.EndVisibilityChecks();
    }

    private void ClearRows()
    {
        RefreshNumber++;
        StopListening();
        (listeningListItem, currentPage) = (null, 0);
        base.DespawnAll();
        if (scrollRect.Content.AnchoredPosition is { Y: > 0 } scrolled)
            (scrollRect.Content.AnchoredPosition, scrollRect.Velocity) = (scrolled with { Y = 0 }, default);
    }

    private PlayerListItem? RowNear(int index) => AllEntries.Count == 0 ? null : (PlayerListItem)AllEntries[Math.Clamp(index, 0, AllEntries.Count - 1)];

    /// <summary>Picks the listening row after one active frame, when the rows have been laid out.</summary>
    /// <param name="loadIfReached">Loads at once when the row is in view or above it, where it would not report becoming visible.</param>
    private async FrameTask ListenFromNextFrame(Func<PlayerListItem?> chooseRow, bool loadIfReached)
    {
        var refresh = RefreshNumber;
        await FrameTask.NextFrame();
        if (IsCurrent(refresh) && !ContentRoot.SceneObject.ActiveInHierarchy)
        {
            await FrameTask.WaitUntil(() => !IsCurrent(refresh) || ContentRoot.SceneObject.ActiveInHierarchy);
            await FrameTask.NextFrame();
        }
        if (!IsCurrent(refresh))
            return;

        StopListening();
        var viewport = scrollRect.Viewport;
        var row = listeningListItem = chooseRow();
        if (loadIfReached && (row == null || viewport.ToLocal(row.Transform.Position).Y > viewport.Rect.YMin))
        {
            GetNextPage();
        }
        else if (row != null)
        {
            row.dynamicVisibilityRect.onBecameVisible += GetNextPage;
            row.dynamicVisibilityRect.BeginVisibilityChecks(viewport, scrollRect.OnValueChanged);
        }
    }
}
