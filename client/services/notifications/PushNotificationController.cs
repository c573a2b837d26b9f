using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Services;

/// <summary>Registers this phone for the service's push messages, and turns each message into a toast or the screen of its link.</summary>
public class PushNotificationController : GameController<PushNotificationController>, IDisposableController
{
    private const string LinkIdKey = "linkId";
    private const string PostNotifications = "android.permission.POST_NOTIFICATIONS";

    private static readonly ILog log = LogManager.GetLogger(nameof(PushNotificationController));

    [Authored] private ToastPanelTypeAssetReference notificationToastRef = new(WidgetPanels.NotificationToast);

    /// <summary>True from the start of messaging until the next logout.</summary>
    private bool initialized;

    /// <summary>Starts messaging; called once the player has agreed to notifications.</summary>
    public void RequestPushNotificationsPermission()
    {
        // A restart removes the handler while messaging goes on. Without it the next player would get this one's messages.
        AuthenticationManagementController.Instance.LoggedOut += LoggedOutHandler;
        if (!initialized)
            StartFirebase().Forget();
    }

    public FrameTask Dispose()
    {
        AuthenticationManagementController.Instance.LoggedOut -= LoggedOutHandler;
        return FrameTask.CompletedTask;
    }

    public async FrameTask StartFirebase()
    {
        var status = await Device.Dependencies.CheckAndFixAsync();
        if (status != DependencyStatus.Available)
        {
            log.Error($"Could not resolve all Firebase dependencies: {status}");
            return;
        }

        initialized = true;
        // Messaging starts again after every logout; each handler stays subscribed once.
        Device.Push.TokenReceived -= OnTokenReceived;
        Device.Push.TokenReceived += OnTokenReceived;
        Device.Push.MessageReceived -= OnMessageReceived;
        Device.Push.MessageReceived += OnMessageReceived;
        AuthenticationManagementController.Instance.LoggedOut += LoggedOutHandler;
        await StartPlayfabNotifications();
        Device.Console.RemoveActions(this);
        Device.Console.AddAction(this, "Get Push Notification Token", () => GetPushNotificationToken().Forget());
    }

    public static async FrameTask StartPlayfabNotifications()
    {
        Device.Permissions.Request(PostNotifications).Forget();
        PlayFabClientAPI.AndroidDevicePushNotificationRegistration(
            new() { DeviceToken = await Device.Push.GetTokenAsync() },
            _ => log.Info("PlayFab: Push Registration Successful"),
            error => log.Error(error.ToString()));
    }

    /// <summary>Copies the token to the clipboard. It is a credential, and is never logged.</summary>
    public static async FrameTask GetPushNotificationToken()
    {
        Device.Phone.Clipboard = await Device.Push.GetTokenAsync();
        log.Info("Copied the push notification token to the clipboard.");
    }

    public void LoggedOutHandler()
    {
        Device.Push.DeleteTokenAsync().Forget();
        initialized = false;
    }

    public void OnTokenReceived(string token) => log.Info("Received a registration token.");

    public void OnMessageReceived(PushMessage? message)
    {
        if (message == null)
            log.Error("e.Message is null");
        else
            ProcessAfterRestart(message).Forget();
    }

    public async FrameTask ProcessMessage(PushMessage message)
    {
        var linkId = message.Data?.GetValueOrDefault(LinkIdKey);
        if (message.HasNotification)
            log.Info($"Notification Received in foreground. Message:\r\n{message.Title}\r\n{message.Body}");
        else
            log.Info($"Notification Received in background, was clicked: {message.NotificationOpened}");

        if (string.IsNullOrEmpty(linkId))
        {
            if (message.HasNotification)
                await ShowToast(message, null);
        }
        else if (message.HasNotification || message.NotificationOpened)
        {
            await FollowLink(linkId, message);
        }
    }

    /// <summary>There are no screens for a message during a restart. One that waits through a logout is dropped.</summary>
    private async FrameTask ProcessAfterRestart(PushMessage message)
    {
        await FrameTask.WaitUntil(() => !initialized || BootstrapperController.Instance is { IsBootstrapped: true, IsRestarting: false });
        if (initialized)
            await ProcessMessage(message);
    }

    private async FrameTask FollowLink(string linkId, PushMessage message)
    {
        if (await DeepLinkController.ProcessLink(linkId, message) is not { } detail)
            log.Error($"Deep Link failed to load with ID: {linkId}");
        else if (message.HasNotification && detail.link.showToastInForeground)
            await ShowToast(message, detail);
        else
            await DeepLinkController.GoToView(detail);
    }

    private async FrameTask ShowToast(PushMessage message, DeepLinkDetail? linkDetail)
    {
        var toast = await PVCHelper.Instance.GetToastPVC<NotificationToastPVC>(await notificationToastRef.LoadCached());
        toast!.ShowWithNotification(message, linkDetail);
        log.Info(linkDetail == null ? "Unlinked Toast pushed" : $"Notification Toast pushed with deep link: {linkDetail.link.Id}");
        await ToastController.Instance.TryPushAndWaitForToastAsync(notificationToastRef);
    }
}
