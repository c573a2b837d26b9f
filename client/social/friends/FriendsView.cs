/*
 * Loads the friends page by page and keeps the notice of an empty list and the request badge up to
 * date. Refresh starts over from the first page, and GetNextPage adds to it. Opening the requests
 * screen takes the number of friends before and after, and reloads only on a difference. Removals
 * made elsewhere arrive through the controller's FriendRemoved event, and the request count
 * through the data store.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Social;

/// <summary>The paged list of the player's friends, with the button and the badge of the friend requests.</summary>
public partial class FriendsView : PlayerListViewBase
{
    // Null in a layout without the requests button.
    internal Label? friendRequestCountText;
    internal SceneObject? requestsNotificationBlip;

    internal SceneObject noFriendsView = null!;
    internal PanelTypeAssetReference friendRequestsPanelRef = new(SocialPanels.FriendRequests);

    private PlayerRelationshipController? relationships;

    /// <summary>
    /// True from the push of the requests screen until it ends. PlayerRelationshipsPV reads it when
    /// enabled and then leaves the reload to the count comparison here.
    /// </summary>
    internal bool IsRequestsScreenOpen { get; private set; }

    public override async FrameTask Refresh()
    {
        noFriendsView.SetActive(false);
        ShowLoadingWheel(true);
        await base.Refresh();
        // Taken after the base refresh and checked again once the page has arrived, so that a
        // refresh overtaken by another leaves the notice and the loading rows alone.
        var refresh = RefreshNumber;
        var page = await GetNextPageAsync(PlayerRelationshipController.ListFriendships(currentPage, true), PlayerRelationshipController.FriendsListPageSize);
        if (!IsCurrent(refresh))
            return;
        // A total of 0 shows the notice, and so does a last page that leaves no rows: with 3
        // friends who are all filtered out by IsValidEntry, the total is 3 but the list is empty.
        // A null page, from a failed call, doesn't claim that there are no friends.
        noFriendsView.SetActive(page is { TotalCount: 0 } || (page is { ContinuationToken: null } && AllEntries.Count == 0));
        ShowLoadingWheel(false);
    }

    public override void GetNextPage()
    {
        // With no further page to ask for, the list is reloaded from the start instead.
        if (PlayerRelationshipController.CanContinueFriendships(currentPage))
            GetNextPageAsync(PlayerRelationshipController.ListFriendships(currentPage, false), PlayerRelationshipController.FriendsListPageSize).Forget();
        else
            OnRefresh();
    }

    public override void Despawn(ListItem entity)
    {
        base.Despawn(entity);
        // Has to follow the base call, so that the count no longer includes the removed row.
        // Removing the last one brings up the notice.
        noFriendsView.SetActive(AllEntries.Count == 0);
    }

    public void UpdateFriendRequestsLabel(int count)
    {
        // A count of 0 hides the badge, though its text is still set.
        requestsNotificationBlip?.SetActive(count > 0);
        friendRequestCountText?.Text = $"{count}";
    }

    public void OnOpenFriendRequestsButton()
    {
        if (!IsRequestsScreenOpen)
            OpenFriendRequestsAsync().Forget();
    }

    /// <summary>Opens the requests screen and waits until it closes, then reloads the list if the number of friends has changed.</summary>
    public async FrameTask OpenFriendRequestsAsync()
    {
        // Both calls start before the wait, with the count asked for first, so it stands for the
        // time before the player answers any request. If it was 4 and one request is accepted, the
        // later count of 5 triggers a reload.
        var (previousCount, pushed) = await FrameTask.WhenAll(PlayerRelationshipController.GetFriendsCount(false), ShowRequestsScreen());
        if (!pushed)
            return;
        UpdateRequestsLabelAsync().Forget();
        RefreshIfCountDiffers(previousCount).Forget();
    }

    protected override void OnEnable()
    {
        // The controller is kept in a field so that OnDisable unsubscribes from the very object
        // subscribed to here.
        DataStore.AddListener<int>(DataPaths.ReceivedFriendRequestCount, UpdateFriendRequestsLabel, init: true);
        (relationships = PlayerRelationshipController.Instance).FriendRemoved += OnFriendRemoved;
    }

    protected override void OnDisable()
    {
        DataStore.RemoveListener<int>(DataPaths.ReceivedFriendRequestCount, UpdateFriendRequestsLabel);
        relationships?.FriendRemoved -= OnFriendRemoved;
    }

    /// <summary>A removal on a profile can be answered after the player is back at the list. A row that makes its own removal is hidden.</summary>
    private void OnFriendRemoved(string playerId)
    {
        // The search ends before Despawn changes the entries, so the list isn't altered while it
        // is being enumerated.
        if (AllEntries.OfType<PlayerListItem>().FirstOrDefault(row => row.PlayerId == playerId && row.SceneObject.ActiveSelf) is { } removed)
            Despawn(removed);
    }

    private async FrameTask<bool> ShowRequestsScreen()
    {
        IsRequestsScreenOpen = true;
        try
        {
            return (await PVCHelper.Instance.PushMainModal<FriendRequestsPVC, FriendRequestsPV, bool>(friendRequestsPanelRef)).Pushed;
        }
        finally
        {
            // In a finally block because a failed push would otherwise leave the flag set, and
            // OnOpenFriendRequestsButton would ignore every later press.
            IsRequestsScreenOpen = false;
        }
    }

    private async FrameTask UpdateRequestsLabelAsync() => UpdateFriendRequestsLabel(await PlayerRelationshipController.GetReceivedFriendRequestsCount(false));

    private async FrameTask RefreshIfCountDiffers(int previousCount)
    {
        var count = await PlayerRelationshipController.GetFriendsCount(false);
        // Corrects the notice even when no reload follows. If one does, Refresh hides the notice
        // again until the page is in.
        noFriendsView.SetActive(count == 0);
        if (count != previousCount)
            OnRefresh();
    }
}
