/*
 * Holds the common path of the reminders: Schedule and Cancel turn an id into a number and call
 * ScheduleNotification and CancelNotification, which do nothing until the manager is initialized.
 * RequestPushNotificationsPermission initializes it, and that state is what counts as consent. The
 * manager is looked up in the scene when first needed. The end of a run renews the post-mission
 * reminders, and a logout cancels the reminders of the enum.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Run;

namespace Trailvex.Client.Services;

/// <summary>Schedules and cancels the reminders that the phone shows at a set local time. Without the player's consent there are none.</summary>
public partial class LocalNotificationController : GameController<LocalNotificationController>, IInitializableController, IDisposableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(LocalNotificationController));
    /// <summary>
    /// Given to the manager when it is initialized; each notification then names the channel by its
    /// id as its group.
    /// </summary>
    private static readonly GameNotificationChannel channel = new("REMINDERS", "Reminders", "Get notified when something fun or new happens in the game!");

    /// <summary>Null until it has been found in the scene.</summary>
    public GameNotificationsManager? Manager { get; private set; }

    private static DateTime Now => Time.Now.DateTime;

    public void Initialize()
    {
        ActiveRunController.Instance.RunEnded += OnRunEnded;
        AuthenticationManagementController.Instance.LoggedOut += CancelAll;
    }

    /// <summary>
    /// Takes back both subscriptions of Initialize. The other controllers may already be gone by
    /// now, hence the null checks that Initialize does without.
    /// </summary>
    public FrameTask Dispose()
    {
        AuthenticationManagementController.Instance?.LoggedOut -= CancelAll;
        ActiveRunController.Instance?.RunEnded -= OnRunEnded;
        return FrameTask.CompletedTask;
    }

    public void GetManager()
    {
        // The scene object must bear the name of the type. If it or its component is missing,
        // Manager becomes null and reminders stay off.
        var owner = SceneObject.Find(nameof(GameNotificationsManager));
        Manager = owner?.GetComponent<GameNotificationsManager>();
        if (owner == null)
            log.Error("Couldn't find gameobject with name GameNotificationsManager. Local notifications will not work!");
        else if (Manager == null)
            log.Error("Couldn't find GameNotificationsManager on the gameobject. Local notifications will not work!");
    }

    /// <summary>Turns reminders on; called once the player has agreed to them.</summary>
    public void RequestPushNotificationsPermission()
    {
        GetManager();
        // A missing manager fails this pattern as well as one that is already initialized, so a
        // repeated request changes nothing.
        if (Manager is not { Initialized: false })
            return;

        // Only development builds have a console.
        if (Device.Console.Enabled)
            Manager.Serializer = new PlainTextSerializer(Path.Combine(Device.App.DataPath, "notifications.txt"));
        // Comes last so that the serializer is in place when the manager starts.
        Manager.Initialize(channel);
    }

    /// <summary>
    /// Searches again when the manager is missing or no longer exists, so a lookup that failed
    /// early can succeed later.
    /// </summary>
    public bool HasAcceptedPermissions()
    {
        if (!Manager.Exists())
            GetManager();
        return Manager is { Initialized: true };
    }

    /// <summary>Returns null when reminders are off.</summary>
    /// <param name="deliveryTime">In local time.</param>
    public PendingNotification? ScheduleNotification(int id, string title, string body, DateTime? deliveryTime, string? subtitle = null)
    {
        if (!HasAcceptedPermissions())
            return null;

        var notification = Manager!.CreateNotification();
        notification.Id = id;
        notification.Title = title;
        notification.Body = body;
        notification.Subtitle = subtitle;
        notification.SmallIcon = "app_icon_small";
        notification.LargeIcon = "app_icon_large";
        notification.ShouldAutoCancel = true;
        notification.DeliveryTime = deliveryTime;
        notification.Group = channel.Id;
        // The analytics get the pending notification, so they are told only about reminders that
        // passed the consent check.
        var pending = Manager.ScheduleNotification(notification);
        ClientAnalyticsController.Instance?.LocalNotificationScheduled(pending);
        return pending;
    }

    public void CancelNotification(int id)
    {
        if (HasAcceptedPermissions())
            Manager!.CancelNotification(id);
    }

    /// <summary>
    /// The order matters: both methods use the same ids, so cancelling second would remove the new
    /// reminders.
    /// </summary>
    public void OnRunEnded(ActiveRun run)
    {
        CancelPostMissionReminders();
        SchedulePostMissionReminders();
    }

    /// <summary>The reminders are about the player who logs out.</summary>
    private void CancelAll() => Cancel(Enum.GetValues<Notifications>());

    /// <summary>
    /// Converts the moment to the player's zone and then drops the offset: 18:00 UTC becomes 20:00
    /// in a zone two hours ahead.
    /// </summary>
    private static DateTime ToLocal(DateTimeOffset time) => TimeZoneInfo.ConvertTime(time, Time.Zone).DateTime;

    private void Schedule(Notifications id, DateTime deliveryTime, string title, string body) => ScheduleNotification((int)id, title, body, deliveryTime);

    private void Cancel(params ReadOnlySpan<Notifications> ids)
    {
        foreach (var id in ids)
            CancelNotification((int)id);
    }
}
