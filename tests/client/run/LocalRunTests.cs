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

    [Theory]
    [InlineData(10, 25, false, 10)]
    [InlineData(14, 40, false, 14)]
    [InlineData(10, 25, true, 10)]
    [InlineData(4.4f, 0, false, 4.83)] // the slow end of the dial
    [InlineData(19, 0, false, 17.04)] // its fast end
    [InlineData(15, 0, true, 12.07)] // its fast end in steps mode
    public void A_calibration_run_leaves_out_a_stop_and_finds_a_pace_that_the_dial_has(float speed, int stopSeconds, bool isIndoors, double found)
    {
        PlayerCustomDataController.Instance.EnableIndoorMode = isIndoors;
        game.Host.Phone.Speed = speed;
        MatchmakingController.Instance.SimulateLobby(Assets.Get<BaselineConfiguration>("lobbies/Calibration"));
        game.PlayUntil(() => Assets.Get<IntVariable>("variables/BaselineSamples").RuntimeValue > 10, 120);

        game.Host.Phone.Speed = 0;
        game.Host.Step(frames: stopSeconds * 4);
        game.Host.Phone.Speed = speed;
        game.PlayUntil(() => !game.Run.IsRunning, 1200);

        var saved = game.Backend.RequestOf<UpdatePlayerProfileSettingsRequest>("UpdatePlayerSettings").BaselinePaceKmh!.Value;
        Assert.InRange(saved, found * 0.96, found * 1.04);
    }

    [Fact]
    public void A_run_by_steps_needs_no_location_and_counts_again_once_the_sensor_is_back()
    {
        PlayerCustomDataController.Instance.EnableIndoorMode = true;
        game.Host.Phone.LocationEnabled = false;
        game.Host.Phone.Speed = 10;
        MatchmakingController.Instance.SimulateLobby(Assets.Get<BaselineConfiguration>("lobbies/PaceTest"));
        game.PlayUntil(() => game.Run.IsRunning);
        var tracker = game.Run.CurrentRun!.Speedometer;

        var speeds = new List<float>();
        foreach (var (isOn, seconds) in new[] { (true, 20), (false, 30), (true, 10), (false, 3), (true, 10) })
        {
            game.Host.Phone.MotionEnabled = isOn;
            game.Host.Step(frames: seconds * 4);
            speeds.Add(tracker.ShortAverageSpeed.KilometersPerHour);
        }

        Assert.All([speeds[0], speeds[2], speeds[4]], speed => Assert.InRange(speed, 8, 12));
        Assert.Equal(0, speeds[1]);
        Assert.InRange(tracker.TotalDistance.Meters, 35 / 3.6 * 10, 41 / 3.6 * 10);
        Assert.DoesNotContain(game.Log, text => text.Contains("ocation"));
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

    [Fact]
    public void Other_objectives_than_enemies_count_towards_the_success_rate()
    {
        PlayerCustomDataController.Instance.EnableIndoorMode = true;
        game.Paces = new() { BaselinePaceKmh = 9, FastPaceKmh = 10.5f, SlowPaceKmh = 7 };
        game.Host.Phone.Speed = 14;

        Play(Assets.Get<BaselineConfiguration>("lobbies/Indoor"));

        var end = game.Run.LastRunDetails!.GameEndDetail!;
        Assert.All(end.MissionObjectives, objective => Assert.True(objective.Success));
        Assert.Equal((2, 100), (end.EnemiesDefeated, end.PercentSuccess));
    }

    [Fact]
    public void A_practice_run_that_is_left_keeps_its_results()
    {
        game.Paces = new() { BaselinePaceKmh = 9, FastPaceKmh = 10.5f, SlowPaceKmh = 7 };
        game.Host.Phone.Speed = 9;
        var beaten = 0;
        DownstreamController.Instance.EnemyObjectiveUpdate += detail => beaten += detail.IsCompleted ? 1 : 0;
        MatchmakingController.Instance.SimulateLobby(Assets.Get<FTUEConfiguration>("lobbies/FirstRunAgain"));

        game.PlayUntil(() => beaten == 2, 1200);
        game.Run.EndRun(RunEndReason.Quit_Running);

        var left = game.Run.LastRunDetails!.GameEndDetail!;
        Assert.Equal((2, 100), (left.EnemiesDefeated, left.PercentSuccess));
        Assert.True(left.Points >= 1000);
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
