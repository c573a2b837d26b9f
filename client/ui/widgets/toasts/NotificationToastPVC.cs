namespace Trailvex.Client.UI;

/// <summary>Shows the message last given to <see cref="ShowWithNotification"/> on each push.</summary>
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
