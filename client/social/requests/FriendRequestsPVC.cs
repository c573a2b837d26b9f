using Trailvex.Client.Datastore;
using Trailvex.Client.UI;

namespace Trailvex.Client.Social;

/// <summary>The friend requests: a modal of the friends screen, and where the push message of a request leads.</summary>
public class FriendRequestsPVC : KelvadiPVCModalBehaviour<FriendRequestsPV, bool>
{
    public override FrameTask OnDeepLinkReceived(DeepLinkDetail linkDetail)
    {
        DataStore.Set(DataPaths.ReceivedFriendRequestCount, DataStore.Get<int>(DataPaths.ReceivedFriendRequestCount) + 1);
        return FrameTask.CompletedTask;
    }

    /// <summary>When the screen was open already, it stays on the stack once and shows the new request.</summary>
    public override async FrameTask OnDeepLinkClicked(DeepLinkDetail linkDetail)
    {
        View!.openedWithDeepLink = true;
        var stack = await pvcHelper.MainStack.LoadCached();
        if (stack.Count(panel => ReferenceEquals(panel, this)) < 2)
            return;
        stack.PopSpecific(this);
        View.Refresh().Forget();
    }

    /// <summary>A profile opened from a row hides the view, which cancels its modal. The wait goes on when the player is back.</summary>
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
