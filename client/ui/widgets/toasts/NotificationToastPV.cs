namespace Trailvex.Client.UI;

/// <summary>Shows a push message that came while the game was open; a touch follows its link.</summary>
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

    /// <summary>The toast's time takes it off the stack.</summary>
    public void OnClose() => pvc?.HideAsync().Forget();
}
