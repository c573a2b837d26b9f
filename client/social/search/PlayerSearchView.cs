namespace Trailvex.Client.Social;

/// <summary>Searches players by part of their name, half a second after the last keystroke.</summary>
public partial class PlayerSearchView : PlayerListViewBase
{
    private const float DelayDuration = 0.5f;

    internal SceneObject inputFieldClearButton = null!;
    internal Label feedbackText = null!;

    private string? currentFragment;
    private int changesWhenLeft;

    /// <summary>True while a search request is in flight. A text change then starts the next search without the delay.</summary>
    private bool refreshRunning;

    /// <summary>Seconds until the pending search starts; 0 when none is pending.</summary>
    private float delayTimeRemaining;

    public void OnSearchTextChanged(string text)
    {
        feedbackText.Text = "";
        inputFieldClearButton.SetActive(text.Length > 0);
        currentFragment = text;
        OnRefresh();
    }

    public override async FrameTask Refresh()
    {
        await base.Refresh();
        if (string.IsNullOrWhiteSpace(currentFragment))
        {
            EndSearch();
            return;
        }

        ShowLoadingWheel(true);
        if (delayTimeRemaining > 0)
            delayTimeRemaining = DelayDuration;
        else
            StartRoutine(DelayedRefresh);
    }

    public override void GetNextPage()
    {
        if (currentFragment != null && PlayerRelationshipController.CanContinueSearch(currentFragment, currentPage))
            GetNextPageAsync(false, PlayerRelationshipController.PlayerSearchPageSize).Forget();
        else
            OnRefresh();
    }

    /// <summary>Adds a page of results. Null when the search has failed, or the text has changed meanwhile.</summary>
    /// <param name="refresh">Whether to restart the search and replace the listed results.</param>
    public async FrameTask<FindPlayerByDisplayNameResponse?> GetNextPageAsync(bool refresh, uint pageSize)
    {
        if (string.IsNullOrWhiteSpace(currentFragment))
            return null;
        var search = RefreshNumber;
        StopListening();
        try
        {
            var answer = await PlayerRelationshipController.FindPlayersByDisplayName(currentFragment, currentPage, refresh);
            if (!IsCurrent(search))
                return null;
            EndSearch();
            if (answer == null)
                return null;
            var hits = answer.PlayerRelationshipResponses;
            if (refresh)
            {
                feedbackText.Text = hits.Count == 0 ? "No Results!" : "";
                await base.Refresh();
            }
            AddPage(hits, (row, hit) => ((PlayerSearchListItem)row).Setup(hit), answer.ContinuationToken, pageSize);
            return answer;
        }
        catch (Exception e)
        {
            if (IsCurrent(search))
                EndSearch();
            OnPageFailed(e, search);
            return null;
        }
    }

    /// <summary>Removes the friend but keeps the row in the results.</summary>
    public override FrameTask<PlayerRelationshipResponse?> RemoveFriend(PlayerListItem item) =>
        PlayerRelationshipController.RemoveFriendshipWithPlayer(item.PlayerId, item.RelationshipDetail.DisplayName);

    /// <summary>Searches again if a search was pending when the screen was left, or a relationship was changed on another screen.</summary>
    protected override void OnEnable()
    {
        if ((AllEntries.Count == 0 || changesWhenLeft != PlayerRelationshipController.ChangeCount) && !string.IsNullOrWhiteSpace(currentFragment))
            OnRefresh();
    }

    protected override void OnDisable()
    {
        changesWhenLeft = PlayerRelationshipController.ChangeCount;
        EndSearch();
    }

    private async FrameTask DelayedRefresh(CancellationToken cancellationToken)
    {
        delayTimeRemaining = DelayDuration;
        while (!refreshRunning && delayTimeRemaining > 0)
        {
            await FrameTask.NextFrame(cancellationToken);
            delayTimeRemaining -= Time.Delta;
        }

        (delayTimeRemaining, refreshRunning) = (0, true);
        GetNextPageAsync(true, PlayerRelationshipController.PlayerSearchPageSize).Forget();
    }

    private void EndSearch()
    {
        StopAllRoutines();
        (delayTimeRemaining, refreshRunning) = (0, false);
        ShowLoadingWheel(false);
    }
}
