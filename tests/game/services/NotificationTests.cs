/*
 * Takes a player from the permission panel to reminders and to push messages sent by the service.
 * The constructor leaves each test with the panel open. Tests that need messaging then call Agree,
 * send through the service's world, often with Invite, and wait with Receive until the banner is
 * seen. The PushLine from the constructor carries the messages and runs in real time, beside the
 * game's own clock.
 */
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Player;
using Trailvex.Client.Services;
using Trailvex.Client.Utility;
using Trailvex.Desktop;

namespace Trailvex.Game.Tests;

/// <summary>From the permission panel to reminders and the service's push messages.</summary>
public sealed class NotificationTests : IDisposable
{
    private const string Invitation = "Ben wants to run with you.";
    /// <summary>
    /// Goes out as the deep link of an invitation, whose tap must lead to the join screen.
    /// </summary>
    private const string TeamJoinLink = "7a110043-0000-4000-8000-000000000002";

    private readonly PlayedGame game = new();
    private readonly PushLine line;

    public NotificationTests()
    {
        // The address is asked for through a delegate, not fixed here. The short pause keeps the
        // waits in Receive brief, as they take real time.
        line = new((LocalPush)Device.Push, () => Task.FromResult(game.Served.Service.Address), pause: TimeSpan.FromMilliseconds(20));
        game.Served.AsksForNotifications = true;
        game.Enter();
        game.WaitFor("Go on");
        // Go on belongs to the introduction. Once the first run is marked as done, the restart
        // leads to the permission panel instead.
        game.Served.MarkFirstRunDone();
        game.Restart();
        game.WaitFor("Send me news");
    }

    private static bool IsOnJoinScreen => SceneObject.FindAny<JoinTeamPV>() != null;

    public void Dispose()
    {
        // The line goes first, because it asks the game for the service's address.
        line.Dispose();
        game.Dispose();
    }

    [Fact]
    public void The_panel_stays_after_the_steps_and_closes_with_the_news()
    {
        game.Press("Count my steps", until: "Send me news");
        Assert.Contains("Motion Tracking", game.Host.Texts());

        game.Press("Send me news", until: "Not now");

        Assert.False(game.Sees("Between runs"));
        Assert.Equal(
            ["player_accept_locomotion_permissions", "player_accept_notification_permissions"],
            game.Served.Telemetry().Select(entry => entry.Event.Name).Where(name => name!.EndsWith("_permissions")));
    }

    [Fact]
    public void An_answered_question_is_not_shown_again_even_while_the_panel_comes_in()
    {
        game.Press("Count my steps");
        // Closes the panel with the question about news still unanswered, so the panel must come
        // back for that one alone.
        game.Press("Close", until: "Not now");

        game.Restart();
        // Stops at the first frame that shows the open question, so the answered one is looked for
        // while the panel is still coming in.
        game.Host.StepUntil(() => game.Sees("Send me news"));

        Assert.False(game.Sees("Count my steps"));
        game.Press("Send me news", until: "Not now");
    }

    [Fact]
    public void Closing_the_panel_decides_nothing_and_a_double_click_closes_only_it()
    {
        var panel = SceneObject.FindAny<PermissionsRequestPV>()!;

        panel.ClosePanel();
        // No frame passes between the two calls, as with a double click. The second must not close
        // the screen below the panel.
        panel.ClosePanel();

        game.WaitFor("Not now");
        Assert.False(OskelPlayerPrefs.PushNotificationConfirmation);
    }

    [Fact]
    public void A_reminder_comes_as_a_banner_at_its_time()
    {
        Agree();

        // The clock is moved by hand: nothing may show at 6 days, 23 hours and 59 minutes, and the
        // added minute completes the seven days.
        game.Host.UtcNow += TimeSpan.FromDays(7) - TimeSpan.FromMinutes(1);
        game.Host.Step();
        Assert.False(game.Sees("New Map!"));
        game.Host.UtcNow += TimeSpan.FromMinutes(1);
        game.Host.Step(frames: 2);

        Assert.True(game.Sees("New Map!"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_invitation_opens_its_screen_only_when_it_is_tapped(bool hasFocus)
    {
        Agree();
        game.Host.SetFocus(hasFocus);

        Invite(PlayerController.Instance.Id!);
        Receive(Invitation);
        // The arrival alone must not change the screen, whether or not the game has focus.
        Assert.False(IsOnJoinScreen);
        game.Host.SetFocus(true);
        game.Press(Invitation);

        game.PlayUntil(() => IsOnJoinScreen, 5);
        game.Play(1);
    }

    [Fact]
    public void An_invitation_that_is_tapped_on_its_own_screen_leaves_one_way_back()
    {
        Agree();
        // The second invitation is tapped while the join screen from the first is still open.
        for (var invitation = 0; invitation < 2; invitation++)
        {
            Invite(PlayerController.Instance.Id!);
            Receive(Invitation);
            game.Press(Invitation);
            game.PlayUntil(() => IsOnJoinScreen, 5);
            game.Play(8);
        }

        // A single Back must reach the home screen; a second join screen on top of the first would
        // need two.
        game.Press("Back", until: "Find run");
    }

    [Theory]
    [InlineData("Events")]
    [InlineData("Store")]
    public void A_tapped_link_opens_its_screen(string name)
    {
        Agree();
        // Carries a link and no party code, so the link alone decides which screen opens.
        var data = new MissionInvitationPushNotificationData(Assets.Get<DeepLink>($"links/{name}"), null);

        game.Served.Service.World.Push.Send(PlayerController.Instance.Id!, "News", "Have a look.", data);
        Receive("Have a look.");
        game.Press("Have a look.");

        game.PlayUntil(() => SceneObject.Find($"{name}(Clone)") != null, 5);
    }

    [Fact]
    public void Messaging_starts_at_the_next_request_when_the_phone_was_not_ready()
    {
        // Set before the consent, so that the first attempt to start messaging fails.
        game.Host.Phone.Dependencies = DependencyStatus.UnavailableDisabled;
        using var log = new EngineLogTail();
        game.Press("Send me news");
        Assert.Contains("Could not resolve all Firebase dependencies: UnavailableDisabled", Assert.Single(log.Errors));

        game.Host.Phone.Dependencies = DependencyStatus.Available;
        game.Restart();

        // No button is pressed after the restart: the consent given before must be enough to
        // register.
        game.PlayUntil(() => log.Texts.Contains("PlayFab: Push Registration Successful"), 30);
    }

    [Fact]
    public void The_next_player_gets_only_their_own_messages_once_each()
    {
        Agree();
        var first = PlayerController.Instance.Id!;
        using var log = new EngineLogTail();
        AuthenticationManagementController.Instance.LogoutAndRestartAsync(false).Forget();
        game.WaitFor("New User");
        game.Press("New User", until: "Go on");
        game.Play(2);

        // Sent before the other message, so it would have had its chance to arrive by the time
        // that one is seen. The single log entry then rules out both a message for the former
        // player and a double delivery.
        Invite(first);
        game.Served.Service.World.Push.Send(PlayerController.Instance.Id!, "News", "No link.", new MissionInvitationPushNotificationData("", ""));
        Receive("No link.");

        Assert.Contains("No link.", Assert.Single(log.Texts, text => text.Contains("Notification Received")));
    }

    /// <summary>Gives the notification consent, which starts messaging, and restarts: the home screen then schedules the reminders.</summary>
    private void Agree()
    {
        game.Press("Send me news");
        game.Press("Close", until: "Not now");
        game.Restart();
        game.WaitFor("Not now");
        game.Press("Not now", until: "Find run");
    }

    /// <summary>Waits in real time, because the push poll doesn't use the game's clock.</summary>
    private void Receive(string text)
    {
        game.Host.WaitForService(() => game.Sees(text));
        game.Play(1);
    }

    /// <summary>
    /// Sends to the given player ID, which needn't be the player who is logged in.
    /// </summary>
    private void Invite(string player) =>
        game.Served.Service.World.Push.Send(player, "Mission invitation", Invitation, new MissionInvitationPushNotificationData(TeamJoinLink, "ABCDEF"));
}
