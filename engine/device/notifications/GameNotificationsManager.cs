namespace Trailvex.Engine;

/// <summary>Shows notifications at their local time. A computer has none while the game is closed.</summary>
public class GameNotificationsManager : Component, IGameNotificationsPlatform
{
    private readonly List<PendingNotification> pending = [];

    public bool Initialized { get; private set; }

    /// <summary>The channel of a notification that names no group; null when none was registered.</summary>
    public GameNotificationChannel? DefaultChannel { get; private set; }

    /// <summary>Stores pending notifications while the game is in the background. Initialization chooses a binary file when it is null.</summary>
    public IPendingNotificationsSerializer? Serializer { get; set; }

    /// <summary>The asset folder of the sprites that notifications name as their icons.</summary>
    public string? IconFolder { get; set; }

    public IReadOnlyList<PendingNotification> PendingNotifications => pending;

    /// <summary>Starts without any notification: those of an earlier run of the program are dropped.</summary>
    public void Initialize(GameNotificationChannel? channel = null)
    {
        if (Initialized)
            throw new InvalidOperationException("NotificationsManager already initialized.");
        (Initialized, DefaultChannel) = (true, channel);
        Serializer ??= new BinaryNotificationSerializer(Path.Combine(Device.App.DataPath, "notifications.bin"));
        WritePending();
    }

    public IGameNotification CreateNotification()
    {
        RequireInitialized();
        return new GameNotification();
    }

    /// <summary>Replaces a pending notification with the same id. One whose time has passed is never shown.</summary>
    public PendingNotification ScheduleNotification(IGameNotification notification)
    {
        RequireInitialized();
        var scheduled = new PendingNotification(notification);
        if (string.IsNullOrEmpty(notification.Group))
            notification.Group = DefaultChannel?.Id;
        if (notification.Id is { } id)
            CancelNotification(id);
        if (notification.DeliveryTime is { } time && time < Time.Now.DateTime)
            return scheduled;
        Add(scheduled);
        return scheduled;
    }

    public void CancelNotification(int notificationId)
    {
        RequireInitialized();
        // What is cancelled must not come back from the file at the next click into the window.
        if (pending.RemoveAll(waiting => waiting.Notification.Id == notificationId) > 0)
            WritePending();
    }

    protected override void Update()
    {
        if (pending.Count == 0)
            return;
        var now = Time.Now.DateTime;
        for (var i = 0; i < pending.Count; i++)
        {
            var notification = pending[i].Notification;
            if (notification.DeliveryTime > now)
                continue;
            pending.RemoveAt(i--);
            var icon = IconFolder != null && notification.LargeIcon is { } name ? $"{IconFolder}/{name}" : null;
            Device.Screen.ShowBanner(notification.Title ?? "", notification.Body ?? "", icon);
        }
    }

    protected override void OnApplicationFocus(bool focused)
    {
        if (!Initialized || Serializer == null)
            return;
        if (focused)
            ReadPending(Serializer);
        else
            WritePending();
    }

    private void WritePending() => Callback.Run(() => Serializer?.Serialize(pending), this);

    /// <summary>Restores the pending notifications from the file, and keeps those scheduled in the background.</summary>
    private void ReadPending(IPendingNotificationsSerializer serializer)
    {
        var now = Time.Now.DateTime;
        foreach (var kept in serializer.Deserialize(this) ?? [])
            if (kept.DeliveryTime > now && !pending.Exists(waiting => waiting.Notification.Id == kept.Id))
                Add(new(kept) { Reschedule = true });
    }

    private void Add(PendingNotification scheduled)
    {
        if (scheduled.Notification is GameNotification own)
            own.Scheduled = true;
        pending.Add(scheduled);
    }

    private void RequireInitialized()
    {
        if (!Initialized)
            throw new InvalidOperationException("Must call Initialize() first.");
    }
}
