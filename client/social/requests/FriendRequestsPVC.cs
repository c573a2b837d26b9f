using Trailvex.Client.Datastore;
using Trailvex.Client.UI;

namespace Trailvex.Client.Social;

/// <summary>The friend requests screen: a modal of the friends screen, and the deep link target of a request's push message.</summary>
public class FriendRequestsPVC : KelvadiPVCModalBehaviour<FriendRequestsPV, bool>
{
    public override FrameTask OnDeepLinkReceived(DeepLinkDetail linkDetail)
    {
        DataStore.Set(DataPaths.ReceivedFriendRequestCount, DataStore.Get<int>(DataPaths.ReceivedFriendRequestCount) + 1);
        View?.isOutdated = true;
        return FrameTask.CompletedTask;
    }

    public override FrameTask OnDeepLinkClicked(DeepLinkDetail linkDetail)
    {
        View?.openedWithDeepLink = true;
        if (View is { isOutdated: true })
            View.Refresh().Forget();
        return FrameTask.CompletedTask;
    }

    /// <summary>
    /// Waits until the player leaves the screen. Opening a profile hides the view and cancels its modal, so the wait resumes when the view returns.
    /// </summary>
    public override async FrameTask<bool> WaitForModalCompletedOrCancelled()
    {
        var stack = await pvcHelper.MainStack.LoadCached();
        while (!await View!.WaitForModalCompleteOrCancelled())
        {
            if (!IsOn(stack) || ReferenceEquals(stack.CurrentTopPanel, this))
                return false;
            await FrameTask.WaitUntil(() => !IsOn(stack) || View.ModalTcs is { IsPending: true });
            if (!IsOn(stack))
                return false;
        }
        return true;
    }

    private bool IsOn(PanelStackSystem stack) => this.Exists() && stack.Contains(this);
}
