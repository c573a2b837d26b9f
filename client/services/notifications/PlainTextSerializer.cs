/*
 * Writes pending notifications to a text file and builds them again from it. The file holds two
 * header lines, the version and the count, then the values of each notification with no names or
 * separators between them. Read must therefore take the values in exactly the order in which
 * Serialize writes them, and a change to one needs the same change in the other. Numbers use the
 * invariant culture in both directions, so the phone's language has no effect on the format.
 */
using System.Globalization;

namespace Trailvex.Client.Services;

/// <summary>Stores the pending notifications as text, one value a line, so that a developer can read them.</summary>
public class PlainTextSerializer(string filename) : IPendingNotificationsSerializer
{
    private const int FormatVersion = 0;

    private static readonly ILog log = LogManager.GetLogger(nameof(PlainTextSerializer));

    public void Serialize(IList<PendingNotification> notifications)
    {
        // Replaces a file that exists already, so the list passed in has to be complete.
        using var file = new StreamWriter(filename) { NewLine = "\n" };
        Write(FormatVersion);
        Write(notifications.Count);
        foreach (var pending in notifications)
        {
            log.Info(pending);
            var notification = pending.Notification;
            WriteOptional(notification.Id);
            Write(notification.Title);
            Write(notification.Body);
            Write(notification.Subtitle);
            Write(notification.Group);
            WriteOptional(notification.BadgeNumber);
            // A notification without a delivery time writes 0, which keeps this line present in
            // each record.
            Write(notification.DeliveryTime.GetValueOrDefault().Ticks);
        }

        void Write(object? value) => file.WriteLine(Convert.ToString(value, CultureInfo.InvariantCulture));

        // The number 5 gives the lines True and 5, while null gives the single line False.
        // ReadOptional decides by the first line whether there is a second to read.
        void WriteOptional(int? number)
        {
            Write(number.HasValue);
            if (number.HasValue)
                Write(number);
        }
    }

    /// <summary>Null when there is no file, or one that can't be read.</summary>
    public IList<IGameNotification>? Deserialize(IGameNotificationsPlatform platform)
    {
        if (!File.Exists(filename))
            return null;

        try
        {
            using var file = new StreamReader(filename);
            file.ReadLine(); // skips the version
            file.ReadLine(); // skips the count
            List<IGameNotification> notifications = [];
            // The end of the file ends the loop, not the stored count. A record that is cut short
            // throws EndOfStreamException, an IOException, so the result is null and not a partial
            // list.
            while (!file.EndOfStream)
                notifications.Add(Read(file, platform.CreateNotification()));
            return notifications;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or FormatException or OverflowException or ArgumentOutOfRangeException)
        {
            log.Warn("The file of pending notifications can't be read.", e);
            return null;
        }
    }

    private static IGameNotification Read(StreamReader file, IGameNotification notification)
    {
        notification.Id = ReadOptional();
        notification.Title = ReadLine();
        notification.Body = ReadLine();
        notification.Subtitle = ReadLine();
        notification.Group = ReadLine();
        notification.BadgeNumber = ReadOptional();
        notification.DeliveryTime = new DateTime(long.Parse(ReadLine(), CultureInfo.InvariantCulture));
        return notification;

        string ReadLine() => file.ReadLine() ?? throw new EndOfStreamException();
        int? ReadOptional() => bool.Parse(ReadLine()) ? int.Parse(ReadLine(), CultureInfo.InvariantCulture) : null;
    }
}
