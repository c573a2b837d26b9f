using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Player;
using Trailvex.Client.Run;

namespace Trailvex.Client.Tests;

/// <summary>Whole locally simulated runs, driven only by the phone's speed.</summary>
public sealed class LocalRunTests : IDisposable
{
    private readonly RunGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(6.5f, false)]
    [InlineData(9.6f, false)]
    [InlineData(13, false)]
    [InlineData(9.6f, true)]
    public void A_calibration_run_finds_the_runners_own_pace(float speed, bool isIndoors)
    {
        PlayerCustomDataController.Instance.EnableIndoorMode = isIndoors;
        game.Host.Phone.Speed = speed;

        Play(Assets.Get<BaselineConfiguration>("lobbies/Calibration"));

        Assert.Equal((RunEndReason.GameEnd, true), (game.Run.LastRunDetails!.RunEndReason, game.Run.LastRunDetails.OutroObjectiveReceived));
        var paces = game.Backend.RequestOf<UpdatePlayerProfileSettingsRequest>("UpdatePlayerSettings");
        Assert.InRange(paces.BaselinePaceKmh!.Value, speed * 0.98f, speed * 1.02f);
        Assert.True(paces.SlowPaceKmh < paces.BaselinePaceKmh && paces.BaselinePaceKmh < paces.FastPaceKmh);
    }

    [Fact]
    public void Who_stands_still_in_a_calibration_run_keeps_the_old_pace()
    {
        var paces = new List<RunPace>();
        game.Run.RunPaceChanged += paces.Add;

        Play(Assets.Get<BaselineConfiguration>("lobbies/Calibration"));

        Assert.Equal(0, game.Backend.CountOf("UpdatePlayerSettings"));
        Assert.Empty(paces);
    }

    [Fact]
    public void A_first_run_is_played_with_friends_and_won()
    {
        game.Paces = new() { BaselinePaceKmh = 9, FastPaceKmh = 10.5f, SlowPaceKmh = 7 };
        game.Host.Phone.Speed = 9;
        var joined = new List<string?>();
        DownstreamController.Instance.PlayerJoin += detail => joined.Add(detail.Player!.DisplayName);

        Play(Assets.Get<FTUEConfiguration>("lobbies/FirstRunAgain"));

        var end = game.Run.LastRunDetails!.GameEndDetail!;
        Assert.Equal(["Wren", "Tobi"], joined);
        Assert.Equal((3, 100), (end.EnemiesDefeated, end.PercentSuccess));
        Assert.InRange(end.TotalDistanceKm, 9 * end.PlayTime.TotalHours * 0.95, 9 * end.PlayTime.TotalHours);
        Assert.Null(LocalSimController.Instance.Current);
    }

    [Theory]
    [InlineData(11, "GaleKick")]
    [InlineData(9, "StoneStep")]
    [InlineData(5, "FernBreath")]
    public void Each_pace_triggers_its_own_skill(float speed, string skill)
    {
        game.Paces = new() { BaselinePaceKmh = 9, FastPaceKmh = 10.5f, SlowPaceKmh = 7 };
        game.Host.Phone.Speed = speed;
        var woken = new HashSet<string>();
        DownstreamController.Instance.SkillEffectApplied += detail =>
        {
            var hasFoundPace = game.Run.CurrentRun!.TimeElapsed.TotalSeconds > 20;
            if (hasFoundPace && detail.TitleId == RunGame.PlayerId && detail.Message == SendSkillEffectAppliedDetailMessage.MessageType.OnSkillStart)
                woken.Add(detail.Skill!.Name);
        };

        Play(Assets.Get<BaselineConfiguration>("lobbies/PaceTest"));

        Assert.Equal([skill], woken);
    }

    private void Play(LobbyConfiguration lobby)
    {
        if (lobby is FTUEConfiguration first)
            MatchmakingController.Instance.SimulateLobby(first);
        else
            MatchmakingController.Instance.SimulateLobby((BaselineConfiguration)lobby);
        game.PlayUntil(() => game.Run.IsRunning);
        game.PlayUntil(() => !game.Run.IsRunning, 1200);
    }
}
