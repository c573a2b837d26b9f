namespace Trailvex.Client.UI;

/// <summary>Shows a push message that arrived while the game was open. A tap follows its deep link.</summary>
public partial class NotificationToastPV : ToastPV
{
    private static readonly ILog log = LogManager.GetLogger(nameof(NotificationToastPV));

    internal Label titleText = null!;

    private NotificationToastPVC? pvc;
    private DeepLinkDetail? linkDetail;

    public void ShowWithNotification(PushMessage message, NotificationToastPVC pvc, DeepLinkDetail? linkDetail)
    {
        (this.message.Text, titleText.Text) = (Label.Escape(message.Body ?? ""), Label.Escape(message.Title ?? ""));
        (this.pvc, this.linkDetail) = (pvc, linkDetail);
    }

    public void OnClick()
    {
        OnClose();
        if (linkDetail == null)
        {
            log.Error("Notification Toast Clicked with null deep link");
            return;
        }

        log.InfoFormat("Notification Toast Clicked with deep link: {0}", linkDetail.link.Id);
        DeepLinkController.GoToView(linkDetail).Forget();
    }

    /// <summary>Hides the toast. <see cref="ToastController"/> pops it when its display time is over.</summary>
    public void OnClose() => pvc?.HideAsync().Forget();
}
