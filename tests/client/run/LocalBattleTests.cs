using Trailvex.Client.Host;
using Trailvex.Client.Run;

namespace Trailvex.Client.Tests;

/// <summary>The simulated battle of a local run, and its inputs.</summary>
public sealed class LocalBattleTests : IDisposable
{
    private readonly RunGame game = new();
    private readonly LocalSimController sim = LocalSimController.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Distances_of_players_are_replaced_and_those_of_bots_grow()
    {
        var battle = Begin("PaceTest");
        var tobi = Assets.Get<BotPersonality>("bots/Tobi").Id;

        foreach (var _ in new int[2])
        {
            sim.UpdatePlayerPace(RunPace.Fast, RunGame.PlayerId, new DistanceValue(0.01f), overwriteTotalDistance: true);
            sim.UpdatePlayerPace(RunPace.Slow, tobi, new DistanceValue(0.01f), overwriteTotalDistance: false);
        }
        sim.UpdatePlayerPace(RunPace.Fast, "nobody", default, overwriteTotalDistance: true);

        var (ada, bot) = (battle.FindPlayer(RunGame.PlayerId)!, battle.FindPlayer(tobi)!);
        Assert.Equal((RunPace.Fast, 0.01f), (ada.CurrentRunPace, ada.ThreadSafeRunDistance.Value));
        Assert.Equal((RunPace.Slow, 0.02f), (bot.CurrentRunPace, bot.ThreadSafeRunDistance.Value));
        Assert.Contains("Tried to update pace for player, but the id is not in the sim as player! ID: nobody", game.Log);
    }

    [Fact]
    public void A_broadcast_reaches_the_local_player_once_in_the_next_frame()
    {
        var battle = Begin("PaceTest");
        var heard = 0;
        DownstreamController.Instance.LobbyStatus += _ => heard++;

        battle.GameContext.BroadcastMessage(new LobbyStatusDetail());
        Assert.Equal(0, heard);
        game.Host.Step();

        Assert.Equal(1, heard);
    }

    [Fact]
    public void A_battle_can_be_moved_forward_and_its_live_objective_ended()
    {
        var battle = Begin("PaceTest");
        sim.StartSim();
        game.PlayUntil(() => battle.GameContext.CurrentObjective != null);
        var first = battle.GameContext.CurrentObjective;

        battle.GameContext.AddEffect(new StopCurrentObjectiveEffect());
        game.PlayUntil(() => battle.GameContext.CurrentObjective != first, 3);
        sim.FastForward(new() { TimeAmount = TimeSpan.FromMinutes(2) });
        game.Host.Step(frames: 2);

        Assert.InRange(battle.GetTotalGameTimeRemaining().TotalSeconds, -30, 0);
        Assert.False(battle.GameContext.ContainsEffect<StopCurrentObjectiveEffect>());
    }

    [Fact]
    public void Nothing_is_left_of_a_battle_after_its_run()
    {
        var battle = Begin("Calibration");

        game.Run.EndRun(RunEndReason.Quit_Lobby);

        Assert.Equal((true, null), (battle.Disposed, sim.Current));
        Assert.Throws<NotSupportedException>(() => sim.SetPlayerBaselinePace(default, RunGame.PlayerId));
    }

    private LocalBattleRun Begin(string config)
    {
        game.EnterLobby();
        var players = Assets.Get<LocalSimConfig>("local-runs/" + config);
        var loading = players.LoadCachedAssetReferencesAsync();
        game.PlayUntil(() => loading.IsCompleted);
        var battle = new LocalBattleRun(null, Assets.Get<ContentDefinition>("missions/TestYourPace"), players, prepareOnInit: true);
        sim.InitializeSim(battle);
        sim.AddRemotePlayers();
        return battle;
    }
}
