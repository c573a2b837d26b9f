using Trailvex.Client.UI;

namespace Trailvex.Client.Social;

/// <summary>The received and the sent friend requests, one list above the other.</summary>
public partial class FriendRequestsPV : AbstractGenericModalPopupPV<FriendRequestsPVC, FriendRequestsPV>
{
    internal ScrollView scrollRect = null!;
    internal SceneObject feedbackText = null!;
    internal ReceivedFriendRequestsListHandler receivedFriendRequestsListHandler = null!;
    internal SentFriendRequestsListHandler sentFriendRequestsListHandler = null!;

    /// <summary>Set when a deep link opened the screen. No caller awaits the modal then, so it pops itself.</summary>
    internal bool openedWithDeepLink;

    /// <summary>A request has arrived since the last refresh.</summary>
    internal bool isOutdated;

    public override Task ShowAsync(CancellationToken cancellationToken)
    {
        Refresh().Forget();
        return base.ShowAsync(cancellationToken);
    }

    public async FrameTask Refresh()
    {
        isOutdated = false;
        feedbackText.SetActive(false);
        await FrameTask.WhenAll(receivedFriendRequestsListHandler.Refresh(), sentFriendRequestsListHandler.Refresh());
        if (this.Exists())
            feedbackText.SetActive(receivedFriendRequestsListHandler.IsKnownEmpty && sentFriendRequestsListHandler.IsKnownEmpty);
    }

    /// <summary>Handler for the end of a drag: refreshes both lists if they were pulled down far enough.</summary>
    public void CheckForManualRefresh()
    {
        if (PlayerListViewBase.IsPulledToRefresh(scrollRect))
            Refresh().Forget();
    }

    public override void OnCancelled()
    {
        if (openedWithDeepLink)
        {
            openedWithDeepLink = false;
            PVCHelper.Instance.PopMain().Forget();
        }
        else
        {
            base.OnCancelled();
        }
    }
}
