/*
 * Keeps the pending notifications in one file, so that GameNotificationsManager can write them
 * when the game loses focus and read them back when it returns. Serialize and Read go through the
 * same fields in the same order, since nothing in the file marks where a field begins. Icons and
 * ShouldAutoCancel are not stored.
 */
namespace Trailvex.Engine;

/// <summary>The default file of pending notifications: a version byte, a count and the records.</summary>
internal sealed class BinaryNotificationSerializer(string filename) : IPendingNotificationsSerializer
{
    /// <summary>
    /// Raise this with any change to the layout; otherwise Deserialize would take the bytes of an
    /// older file for other fields.
    /// </summary>
    private const byte FormatVersion = 1;

    public void Serialize(IList<PendingNotification> notifications)
    {
        using var file = new BinaryWriter(File.Create(filename));
        file.Write(FormatVersion);
        file.Write(notifications.Count);
        foreach (var notification in notifications.Select(pending => pending.Notification))
        {
            WriteOptional(notification.Id);
            // A null text is written as "" and so comes back as an empty string, not as null.
            foreach (var text in (string?[])[notification.Title, notification.Body, notification.Subtitle, notification.Group])
                file.Write(text ?? "");
            WriteOptional(notification.BadgeNumber);
            // A missing time is written as 0 ticks, which reads back as the year 1, and the
            // manager drops it as past.
            file.Write(notification.DeliveryTime.GetValueOrDefault().Ticks);
        }

        void WriteOptional(int? number)
        {
            file.Write(number.HasValue);
            if (number.HasValue)
                file.Write(number.Value);
        }
    }

    /// <summary>Null when there is no file, or one that is damaged or of another version.</summary>
    public IList<IGameNotification>? Deserialize(IGameNotificationsPlatform platform)
    {
        if (!File.Exists(filename))
            return null;
        try
        {
            using var file = new BinaryReader(File.OpenRead(filename));
            if (file.ReadByte() != FormatVersion)
                return null;
            List<IGameNotification> notifications = [];
            // A count of zero gives an empty list, not null.
            for (var left = file.ReadInt32(); left > 0; left--)
                notifications.Add(Read(file, platform.CreateNotification()));
            return notifications;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or FormatException or ArgumentOutOfRangeException)
        {
            EngineLog.Write(LogKind.Warning, $"The file of pending notifications can't be read: {e.Message}");
            return null;
        }
    }

    private static IGameNotification Read(BinaryReader file, IGameNotification notification)
    {
        notification.Id = ReadOptional();
        notification.Title = file.ReadString();
        notification.Body = file.ReadString();
        notification.Subtitle = file.ReadString();
        notification.Group = file.ReadString();
        notification.BadgeNumber = ReadOptional();
        notification.DeliveryTime = new DateTime(file.ReadInt64());
        return notification;

        int? ReadOptional() => file.ReadBoolean() ? file.ReadInt32() : null;
    }
}
