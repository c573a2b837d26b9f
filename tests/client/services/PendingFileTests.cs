/*
 * Checks the text file that holds pending notifications, both as exact bytes and through the
 * manager that uses it. Each test gets its own host and a manager whose serializer is pointed at
 * the file; the last test goes through focus changes instead of calling the serializer.
 */
using Trailvex.Client.Services;

namespace Trailvex.Client.Tests;

public sealed class PendingFileTests : IDisposable
{
    /// <summary>
    /// Field initializers run from top to bottom, so the host exists by the time the file's path is
    /// read from Device.App.
    /// </summary>
    private readonly TestHost host = new();
    private readonly GameNotificationsManager manager;
    private readonly string file = Path.Combine(Device.App.DataPath, "notifications.txt");

    public PendingFileTests()
    {
        manager = host.AllowNotifications();
        manager.Serializer = new PlainTextSerializer(file);
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void Records_are_written_one_value_a_line_and_read_back()
    {
        var (full, bare) = (manager.CreateNotification(), manager.CreateNotification());
        (full.Id, full.Title, full.Body, full.Group, full.BadgeNumber, full.DeliveryTime) = (31, "Let’s go", "Now", "REMINDERS", 2, new DateTime(500));
        bare.DeliveryTime = new(7);

        manager.Serializer!.Serialize([new(full), new(bare)]);

        // After a 0 and the record count, True or False tells whether an id or badge number
        // follows; if not, its line is left out. A missing text is an empty line and reads back as
        // "", not null. The delivery time is stored in ticks.
        Assert.Equal("0\n2\nTrue\n31\nLet’s go\nNow\n\nREMINDERS\nTrue\n2\n500\nFalse\n\n\n\n\nFalse\n7\n"u8, File.ReadAllBytes(file));
        Assert.Equal(
            [(31, "Let’s go", 2, 500L), (null, "", null, 7L)],
            manager.Serializer.Deserialize(manager)!.Select(read => (read.Id, read.Title, read.BadgeNumber, read.DeliveryTime!.Value.Ticks)));
    }

    /// <summary>
    /// The first record has a word that is no Boolean, the second ends after its title, and the
    /// third is complete but has -1 ticks, which DateTime cannot hold. The whole list is given up,
    /// not just the bad record.
    /// </summary>
    [Theory]
    [InlineData("0\n1\nPerhaps\n")]
    [InlineData("0\n1\nTrue\n7\nCut off\n")]
    [InlineData("0\n1\nFalse\n\n\n\n\nFalse\n-1\n")]
    public void A_damaged_file_gives_no_list(string content)
    {
        File.WriteAllText(file, content);

        Assert.Null(manager.Serializer!.Deserialize(manager));
    }

    [Fact]
    public void A_reminder_cancelled_in_the_background_does_not_come_back_from_the_file()
    {
        var reminder = manager.CreateNotification();
        (reminder.Id, reminder.DeliveryTime) = (8, Time.Now.DateTime.AddHours(1));
        manager.ScheduleNotification(reminder);

        host.SetFocus(false);
        host.Step();
        // The cancellation falls between the loss and the return of the focus, so a list read back
        // on return must not bring id 8 with it.
        manager.CancelNotification(8);
        host.SetFocus(true);
        host.Step();

        Assert.Empty(manager.PendingNotifications);
    }
}
