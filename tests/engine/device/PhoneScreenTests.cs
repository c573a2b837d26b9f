/*
 * Checks what the simulated phone shows over the game: permission questions, ads, the share sheet,
 * notifications and the developer console. The tests start a request through Device, act as the
 * player with clicks, keys or passing time, and then run the request to its result. Many end by
 * comparing host.Texts() with an empty text, which shows that the phone has closed its window
 * again.
 */
namespace Trailvex.Engine.Tests;

public sealed class PhoneScreenTests : IDisposable
{
    private const string Steps = "android.permission.ACTIVITY_RECOGNITION";

    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData("Allow", true)]
    [InlineData("Don't allow", false)]
    public void The_player_answers_once_however_often_the_game_asks(string answer, bool granted)
    {
        host.Phone.AsksPlayer = true;
        // Both requests are open before the answer, so one click has to settle the two of them,
        // and no second question may remain.
        var both = FrameTask.WhenAll(Device.Permissions.Request(Steps), Device.Permissions.Request(Steps));
        host.Click(answer);
        Assert.Equal((granted, granted), host.Run(both));
        Assert.Equal("", host.Texts());
        Assert.Equal(granted, Device.Permissions.Has(Steps));
    }

    [Fact]
    public void A_question_can_be_answered_while_the_game_has_locked_its_input()
    {
        host.Phone.AsksPlayer = true;
        // Turning off the event system is how the game locks its input. Current stays null to the
        // end, so the phone must take the click without turning it on again.
        new SceneObject("input").AddComponent<EventSystem>().Enabled = false;
        var request = Device.Permissions.Request(Steps);
        host.Click("Allow");
        Assert.True(host.Run(request));
        Assert.Null(EventSystem.Current);
    }

    [Fact]
    public void The_back_key_answers_the_phone_and_not_the_game_below()
    {
        host.Phone.AsksPlayer = true;
        var request = Device.Permissions.Request(Steps);
        host.Key(KeyCode.Escape);
        Assert.False(host.Run(request));
        var ad = Device.Screen.ShowAd();
        // Only the press is sent, so the test can look at Input while the key is down: the ad has
        // used it up and the game must not see it.
        host.Send(InputEvent.KeyDown(KeyCode.Escape));
        Assert.False(Input.KeyDown(KeyCode.Escape));
        Assert.False(host.Run(ad));
        Assert.Equal("", host.Texts());
        // The key is still held from closing the ad, so it is released first; the new press then
        // reaches the game.
        host.Send(InputEvent.KeyUp(KeyCode.Escape), InputEvent.KeyDown(KeyCode.Escape));
        Assert.True(Input.KeyDown(KeyCode.Escape));
        host.Send(InputEvent.KeyUp(KeyCode.Escape));
    }

    [Fact]
    public void An_ad_closed_early_is_skipped()
    {
        var seen = Device.Screen.ShowAd();
        // After two seconds three are left, so the ad lasts five and Close comes too early for a
        // reward.
        host.Step(1, frames: 2);
        Assert.Contains("in 3 s", host.Texts());
        host.Click("Close");
        Assert.False(host.Run(seen));
        Assert.Equal("", host.Texts());
    }

    [Fact]
    public void Something_shared_can_be_copied()
    {
        string? target = null;
        Device.Share.Sheet(new("My run", "5 km today", Url: "https://example.org/run"), (_, to) => target = to);
        host.Click("Copy");
        Assert.Equal("Copy", target);
        Assert.Equal("5 km today\nhttps://example.org/run", Device.Phone.Clipboard);
        // The target still says "Copy" from before, so the null at the end proves that cancelling
        // calls back too.
        Device.Share.Sheet(new("My run", "5 km today"), (_, to) => target = to);
        host.Click("Cancel");
        Assert.Null(target);
    }

    [Fact]
    public void A_notification_appears_at_its_time_unless_it_is_cancelled()
    {
        var manager = new SceneObject("GameNotificationsManager").AddComponent<GameNotificationsManager>();
        Assert.Throws<InvalidOperationException>(manager.CreateNotification);
        manager.Initialize();
        // A delivery time in the past is accepted but must never be shown.
        Schedule(1, "late", TimeSpan.FromHours(-1));
        Schedule(2, "first", TimeSpan.FromSeconds(1));
        // Uses the same id as the line before and so replaces it; only "second" appears.
        Schedule(2, "second", TimeSpan.FromSeconds(1));
        Schedule(3, "third", TimeSpan.FromSeconds(1));
        manager.CancelNotification(3);
        host.Step(0.9f);
        Assert.Equal("", host.Texts());
        // Reaches exactly one second, the moment at which the notification is due.
        host.Step(0.1f);
        Assert.Equal("second\nof all", host.Texts());
        host.Step(1, frames: 5);
        Assert.Equal("", host.Texts());

        // Counts the delivery time from the game's clock at the moment of the call, not from the
        // start of the test.
        void Schedule(int id, string title, TimeSpan time)
        {
            var notification = manager.CreateNotification();
            (notification.Id, notification.Title, notification.Body, notification.DeliveryTime) = (id, title, "of all", Time.Now.DateTime + time);
            manager.ScheduleNotification(notification);
        }
    }

    [Fact]
    public void Pending_notifications_are_kept_in_a_binary_file_while_the_game_is_in_the_background()
    {
        var manager = new SceneObject("GameNotificationsManager").AddComponent<GameNotificationsManager>();
        manager.Initialize(new("NEWS", "News", "What is new"));
        var (notification, time) = (manager.CreateNotification(), Time.Now.DateTime.AddHours(1));
        (notification.Id, notification.Title, notification.Body, notification.DeliveryTime) = (4, "Let’s go", "Two\nlines", time);
        manager.ScheduleNotification(notification);

        // Losing the focus makes the manager save what is pending; the step gives it the frame to
        // do so.
        host.SetFocus(false);
        host.Step();

        var read = Assert.Single(manager.Serializer!.Deserialize(manager)!);
        // The group comes from the channel given to Initialize, and a badge number that was never
        // set must come back as null, not 0.
        Assert.Equal((4, "Let’s go", "Two\nlines", "NEWS", null, time), (read.Id, read.Title, read.Body, read.Group, read.BadgeNumber, read.DeliveryTime));

        // A click into the window gives the focus again, without an earlier loss.
        host.SetFocus(true);
        host.Step();
        manager.CancelNotification(4);
        // The window already has the focus, so nothing may be read back that would revive the
        // cancelled notification.
        host.SetFocus(true);
        host.Step();
        Assert.Empty(manager.PendingNotifications);

        var file = Path.Combine(Device.App.DataPath, "notifications.bin");
        // With the last byte missing, the result has to be null and not a shortened list.
        File.WriteAllBytes(file, File.ReadAllBytes(file)[..^1]);
        Assert.Null(manager.Serializer.Deserialize(manager));
    }

    [Fact]
    public void The_console_opens_for_developers_only_and_changes_what_they_type()
    {
        var speed = Device.Console.AddVariable("Speed", 3);
        var presses = 0;
        // Actions added while the console is off are dropped, but the variable above is kept.
        Device.Console.AddAction(this, "Too early", () => presses++);
        host.Key(KeyCode.F1);
        Assert.Equal("", host.Texts());
        Device.Console.Enabled = true;
        Device.Console.AddAction(this, "Advance", () => presses++);
        host.Key(KeyCode.F1);
        Assert.DoesNotContain("Too early", host.Texts());
        host.Click("Advance");
        // Typing adds to the 3 already in the field, which gives 37; Enter then applies it.
        host.Type("Row/Speed", "7");
        host.Key(KeyCode.Enter);
        Assert.Equal((1, 37), (presses, speed.Value));
        Device.Console.RemoveActions(this);
        // The first press closes the console and the second opens it again, now without the
        // removed action.
        host.Key(KeyCode.F1);
        host.Key(KeyCode.F1);
        Assert.DoesNotContain("Advance", host.Texts());
    }
}
