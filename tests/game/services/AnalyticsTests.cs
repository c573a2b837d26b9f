/*
 * Sets off analytics events in a played game and looks at which ones the service's telemetry
 * holds, under which player and in what order. The events are queued before they are sent, so the
 * tests play on for a while before they count. Outages, restarts and logouts come between queueing
 * and sending, to show that nothing is lost, doubled or booked to another player.
 */
using Trailvex.Client.Player;
using Trailvex.Client.Services;
using Trailvex.Client.Store;
using Trailvex.Client.UI;

namespace Trailvex.Game.Tests;

/// <summary>What reaches the service's telemetry file.</summary>
public sealed class AnalyticsTests : IDisposable
{
    private readonly PlayedGame game = new();

    public AnalyticsTests()
    {
        game.Enter();
        game.SkipFirstRun();
    }

    private static ClientAnalyticsController Analytics => ClientAnalyticsController.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Events_of_an_outage_arrive_once_after_a_restart()
    {
        // The service stops before the events are raised, so they can only wait. The file checked
        // after the restart is where they do.
        game.Served.StopService();
        Analytics.SubmitBug();
        Analytics.DailyRewardClaimed(3);
        game.Play(20);
        game.Restart();
        Assert.True(File.Exists(ClientAnalyticsController.FilepathForUser));

        game.Served.RestartService();
        game.Host.StepUntil(() => ServedGame.IsInWorld, limitSeconds: 120);
        game.Play(40);

        // Zero would mean a lost event, two that it was sent again after the restart.
        Assert.Equal((1, 1), (CountOf("player_submit_bug"), CountOf("player_daily_reward_claimed")));
        Assert.False(File.Exists(ClientAnalyticsController.FilepathForUser));
    }

    [Fact]
    public void Nothing_of_a_player_who_logs_out_is_sent_under_the_next_one()
    {
        // Read before the logout, because the controller later gives the next player's ID.
        var first = PlayerController.Instance.Id;
        Analytics.DailyRewardClaimed(3);

        AuthenticationManagementController.Instance.LogoutAndRestartAsync(false).Forget();
        game.WaitFor("New User");
        game.Press("New User", until: "Go on");
        game.Play(40);

        var next = game.Served.Telemetry().Where(entry => entry.Player != first).Select(entry => entry.Event.Name).ToList();
        // Shows that events of the next player do arrive; otherwise the check for unwanted names
        // could pass on an empty list.
        Assert.Contains("player_started_tap_tutorial", next);
        Assert.DoesNotContain(next, name => name is "player_daily_reward_claimed" or "player_logged_out");
    }

    [Fact]
    public void What_is_queued_at_a_logout_arrives_with_the_players_next_login()
    {
        var player = PlayerController.Instance.Id;
        Analytics.DailyRewardClaimed(3);

        AuthenticationManagementController.Instance.LogoutAndRestartAsync(forcedLogout: true).Forget(); // the device stays linked to the account
        game.WaitFor("New User");
        game.Press("New User");
        game.Host.StepUntil(() => ServedGame.IsInWorld);
        game.Play(40);

        // CountOf doesn't look at the player, so this shows that the same account has come back.
        Assert.Equal(player, PlayerController.Instance.Id);
        Assert.Equal((1, 1), (CountOf("player_daily_reward_claimed"), CountOf("player_logged_out")));
    }

    [Fact]
    public void The_story_and_the_introduction_report_each_step()
    {
        // Lets the events of the setup arrive first, so that they fall into the count that is
        // skipped below.
        game.Play(40);
        var before = game.Served.Telemetry().Count;
        TutorialController.Instance.ShowStory();
        PressAll("Go on", "Go on", "That's me", "Not yet", "Read the FAQ", "All right, let's go");
        PVCHelper.Instance.PushCritical(Assets.Get<PanelType>(TutorialPanels.TapThrough)).Forget();
        // Keep reading turns the first Skip down and Skip it confirms the second, so just one
        // skipped event is expected.
        PressAll("Go on", "Skip", "Keep reading", "Skip", "Skip it");
        game.Play(40);

        string[] expected =
        [
            "player_started_story_tutorial", "player_update_story_tutorial", "player_update_story_tutorial", "player_finished_story_tutorial",
            "player_onboarding_ready_no", "player_onboarding_read_faq", "player_onboarding_ready_yes2",
            "player_started_tap_tutorial", "player_update_tap_tutorial", "player_skipped_tap_tutorial",
        ];
        var sent = game.Served.Telemetry().Skip(before).Select(entry => entry.Event.Name!);
        Assert.Equal(expected, sent.Where(name => name.EndsWith("_tutorial") || name.Contains("onboarding")));

        void PressAll(params string[] buttons)
        {
            foreach (var button in buttons)
            {
                // A button may appear only some frames after the one before it was pressed.
                game.WaitFor(button);
                game.Press(button);
            }
        }
    }

    private int CountOf(string name) => game.Served.Telemetry().Count(entry => entry.Event.Name == name);
}
