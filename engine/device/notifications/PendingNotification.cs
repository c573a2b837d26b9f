namespace Trailvex.Engine;

/// <summary>A scheduled notification that has not been shown yet.</summary>
public sealed class PendingNotification(IGameNotification notification)
{
    public IGameNotification Notification { get; } = notification ?? throw new ArgumentNullException(nameof(notification));

    /// <summary>Set when it was scheduled again after reading the pending file.</summary>
    public bool Reschedule { get; set; }

    public override string ToString() => $"Notification: ID - {Notification.Id} | Delivery - {Notification.DeliveryTime} | Title - {Notification.Title}";
}
