namespace Trailvex.Engine;

/// <summary>Keeps the pending notifications while the game is not in front.</summary>
public interface IPendingNotificationsSerializer
{
    void Serialize(IList<PendingNotification> notifications);

    /// <summary>None when nothing has been kept.</summary>
    IList<IGameNotification>? Deserialize(IGameNotificationsPlatform platform);
}
