using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Run;

namespace Trailvex.Client.Tests;

/// <summary>The rule warns after 60 seconds of standing still and ends the run after 30 more. Above 30 km/h the limit is 10 seconds.</summary>
public sealed class AntiCheatTests : IDisposable
{
    private readonly RunGame game = new();
    private readonly string title = PlayFabSettings.TitleId;
    private readonly List<string> told = [];

    public AntiCheatTests()
    {
        PlayFabSettings.TitleId = BootstrapperController.Instance.ProdPlayFabSharedSettings.TitleId;
        AntiCheatController.Instance.OnMovingTooSlow += () => told.Add("warned");
        AntiCheatController.Instance.OnBeganMovingAgain += () => told.Add("moving again");
        game.Host.Phone.Speed = 10;
        MatchmakingController.Instance.SimulateLobby(Assets.Get<ContentDefinition>("missions/TheWeirRoad"), null);
        game.PlayUntil(() => game.Run.IsRunning);
        Run(10, 20);
    }

    public void Dispose()
    {
        PlayFabSettings.TitleId = title;
        game.Dispose();
    }

    [Fact]
    public void Standing_still_gives_a_warning_and_then_ends_the_run()
    {
        Run(0, 65);
        Assert.Empty(told);
        Run(0, 20);
        Assert.Equal(["warned"], told);

        Run(0, 30);

        Assert.Equal(RunEndReason.Cheating_UnnaturalSpeedSlow, game.Run.LastRunDetails!.RunEndReason);
    }

    [Fact]
    public void Running_again_clears_the_warning_even_with_short_stops()
    {
        Run(0, 85);
        foreach (var _ in new int[2])
        {
            Run(10, 4);
            Run(0, 1);
        }
        Run(10, 10);

        Assert.Equal(["warned", "moving again"], told);
        Assert.True(game.Run.IsRunning);
    }

    [Fact]
    public void Vehicle_speed_ends_the_run()
    {
        Run(34, 30);

        Assert.Equal(RunEndReason.Cheating_UnnaturalSpeed, game.Run.LastRunDetails!.RunEndReason);
    }

    [Fact]
    public void The_speed_rules_are_off_outside_the_production_title()
    {
        PlayFabSettings.TitleId = "another";

        Run(0, 110);

        Assert.Equal((0, true), (told.Count, game.Run.IsRunning));
    }

    private void Run(float speed, float seconds)
    {
        game.Host.Phone.Speed = speed;
        game.Host.Step(frames: (int)(seconds * 4));
    }
}
