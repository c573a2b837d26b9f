using Trailvex.Client.UI;

namespace Trailvex.Client.Social;

/// <summary>The received and the sent friend requests, one list above the other.</summary>
public partial class FriendRequestsPV : AbstractGenericModalPopupPV<FriendRequestsPVC, FriendRequestsPV>
{
    internal ScrollView scrollRect = null!;
    internal SceneObject feedbackText = null!;
    internal ReceivedFriendRequestsListHandler receivedFriendRequestsListHandler = null!;
    internal SentFriendRequestsListHandler sentFriendRequestsListHandler = null!;

    /// <summary>Nobody waits for the modal's result then, so the screen has to pop itself.</summary>
    internal bool openedWithDeepLink;

    public override Task ShowAsync(CancellationToken cancellationToken)
    {
        Refresh().Forget();
        return base.ShowAsync(cancellationToken);
    }

    public async FrameTask Refresh()
    {
        feedbackText.SetActive(false);
        await FrameTask.WhenAll(receivedFriendRequestsListHandler.Refresh(), sentFriendRequestsListHandler.Refresh());
        if (this.Exists())
            feedbackText.SetActive(receivedFriendRequestsListHandler.IsKnownEmpty && sentFriendRequestsListHandler.IsKnownEmpty);
    }

    /// <summary>For the end of a drag.</summary>
    public void CheckForManualRefresh()
    {
        if (!PlayerListViewBase.IsPulledToRefresh(scrollRect))
            return;
        receivedFriendRequestsListHandler.OnRefresh();
        sentFriendRequestsListHandler.OnRefresh();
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
