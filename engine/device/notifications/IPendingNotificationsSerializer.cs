namespace Trailvex.Engine;

/// <summary>Stores the pending notifications while the game is in the background.</summary>
public interface IPendingNotificationsSerializer
{
    void Serialize(IList<PendingNotification> notifications);

    /// <summary>Null when nothing is stored.</summary>
    IList<IGameNotification>? Deserialize(IGameNotificationsPlatform platform);
}
