using Trailvex.Client.Player;
using Trailvex.Client.Services;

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
        game.Served.StopService();
        Analytics.SubmitBug();
        Analytics.DailyRewardClaimed(3);
        game.Play(20);
        game.Restart();
        Assert.True(File.Exists(ClientAnalyticsController.FilepathForUser));

        game.Served.RestartService();
        game.Host.StepUntil(() => ServedGame.IsInWorld, limitSeconds: 120);
        game.Play(40);

        Assert.Equal((1, 1), (CountOf("player_submit_bug"), CountOf("player_daily_reward_claimed")));
        Assert.False(File.Exists(ClientAnalyticsController.FilepathForUser));
    }

    [Fact]
    public void Nothing_of_a_player_who_logs_out_is_sent_under_the_next_one()
    {
        var first = PlayerController.Instance.Id;
        Analytics.DailyRewardClaimed(3);

        AuthenticationManagementController.Instance.LogoutAndRestartAsync(false).Forget();
        game.WaitFor("New User");
        game.Press("New User", until: "Go on");
        game.Play(40);

        var next = game.Served.Telemetry().Where(entry => entry.Player != first).Select(entry => entry.Event.Name).ToList();
        Assert.Contains("player_started_tap_tutorial", next);
        Assert.DoesNotContain(next, name => name is "player_daily_reward_claimed" or "player_logged_out");
    }

    private int CountOf(string name) => game.Served.Telemetry().Count(entry => entry.Event.Name == name);
}
