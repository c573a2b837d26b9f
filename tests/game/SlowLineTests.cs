using Trailvex.Client.Events;
using Trailvex.Client.Missions;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;

namespace Trailvex.Game.Tests;

/// <summary>Answers take seconds, as on a phone with a weak signal.</summary>
public sealed class SlowLineTests : IDisposable
{
    private readonly PlayedGame game = PlayedGame.AtHome();

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_summary_never_lists_the_rewards_of_an_earlier_run()
    {
        StartRun();
        game.Play(100);
        LeaveRun();
        game.WaitFor("Continue");
        game.Press("Continue", until: "REWARDS FOUND");
        game.Play(8);
        game.LeaveSummary(until: "Find run");
        game.Play(5);

        StartRun();
        LeaveRun();
        game.WaitFor("Continue");
        game.Line.Hold();
        game.Press("Continue", until: "NO REWARDS EARNED");
        game.Press("Next", until: "Find run");
        game.Line.Release();
    }

    [Theory]
    [InlineData("quest task", "You have")]
    [InlineData("daily task", "250/300")]
    public void A_claim_shows_that_it_is_on_its_way_and_its_page_follows_at_once(string reward, string total)
    {
        string claim;
        if (reward == "quest task")
        {
            game.CompleteQuestTasks();
            game.Press("QuestsTab", until: "Under way");
            game.Press("First Light (1/2)", until: claim = "Finish a mission");
        }
        else
        {
            game.CompleteDailyTasks();
            var daily = game.Host.Run(EventsController.Instance.GetDailyTaskGameEventAsync())!;
            game.Press("QuestsTab", until: "Today");
            game.Press(daily.Name!, until: claim = daily.Tasks[0].Name!);
        }
        game.Play(5);
        var screen = PlayedGame.Panel;

        game.Line.Hold();
        game.Press(claim);
        Assert.NotNull(SceneObject.FindAny<LoadingPV>());
        game.PressBackUntil(() => PlayedGame.Panel != screen);
        Assert.Equal(screen, PlayedGame.Panel);

        game.Line.Release();
        game.Line.Hold(); // the player's totals
        game.Play(2);
        Assert.EndsWith("Reward", PlayedGame.Panel);
        Assert.False(game.Sees(total), game.Host.Texts());
        game.Line.Release();
        game.WaitFor(total);
        game.ClaimPages();
    }

    [Fact]
    public void A_reward_page_that_comes_late_waits_until_the_run_is_over()
    {
        StartRun();
        RewardsController.Instance.DisplayRewards(new GetRunRewardsResponse { CurrencyRewards = [new() { CurrencyCode = "CN", Quantity = 5 }] }).Forget();
        game.Play(5);
        Assert.Equal("Battle", PlayedGame.Panel);

        LeaveRun();
        game.WaitFor("You have");
        game.ClaimPages();
        game.Press("Continue", until: "Next");
    }

    private void StartRun()
    {
        game.Host.Phone.Speed = 10;
        game.OpenLobby();
        game.Press("START");
        game.PlayUntil(() => ActiveRunController.Instance.IsRunning, 60);
        game.Play(3);
    }

    private void LeaveRun()
    {
        SceneObject.FindAny<ActiveRunBattlePV>()!.OnPauseRun();
        game.Play(2);
        game.Press("Leave mission");
    }
}
