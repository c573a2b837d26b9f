namespace Trailvex.Client.UI;

/// <summary>Keeps its message for the next push.</summary>
public class NotificationToastPVC : KelvadiPVCBehaviour<NotificationToastPV>
{
    private PushMessage message = null!;
    private DeepLinkDetail? linkDetail;

    public void ShowWithNotification(PushMessage message, DeepLinkDetail? linkDetail) => (this.message, this.linkDetail) = (message, linkDetail);

    public override FrameTask ViewWillAppear()
    {
        View!.ShowWithNotification(message, this, linkDetail);
        return FrameTask.CompletedTask;
    }
}
