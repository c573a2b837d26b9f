/*
 * Plays the same battle once in the client's simulation and once in the service's, and compares
 * what each reports. Both sides share the mission, the length, the random seed and Play, which
 * drives them with the same steps and changes of pace. Each reported status becomes a State, so
 * the two lists are compared entry by entry and in order.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Server;

namespace Trailvex.Game.Tests;

/// <summary>The client's and the service's simulations of a battle must agree.</summary>
public sealed class SameBattleTests : IDisposable
{
    private static readonly TimeSpan length = TimeSpan.FromMinutes(6);

    private readonly ServedGame game = new();

    public SameBattleTests()
    {
        // Both must be done before a battle: the phone's side reads the game data, and the
        // service's side looks up the account of the player who has logged in.
        game.Host.Run(GameDataController.Instance.LoadGameDataOperation.RunningTask!.AsFrameTask());
        game.Host.Run(AuthenticationManagementController.Instance.LoginWithDeviceId());
    }

    public void Dispose()
    {
        AuthenticationManagementController.Login = null;
        game.Dispose();
    }

    [Fact]
    public void The_same_seed_gives_the_same_battle()
    {
        var onPhone = PlayOnPhone();

        // Two battles in which nothing happens would agree as well, so the enemy's health must
        // take at least three values.
        Assert.True(onPhone.Select(state => state.Enemy).Distinct().Count() > 2);
        Assert.Equal(onPhone, PlayOnService());
    }

    private List<State> PlayOnPhone()
    {
        var states = new List<State>();
        var config = new LocalSimConfig();
        (config.RunLength, config.LocalPlayer) = ((int)length.TotalMinutes, new Ada());
        // The seed must be the same as in PlayOnService, or the two battles would draw different
        // numbers.
        using var here = SharedScope.Enter(new(GameDataController.Instance, new Random(7)));
        var battle = new WatchedBattle(Assets.Get<ContentDefinition>("missions/TheWeirRoad"), config, states);
        Play(battle, pace => battle.FindPlayer(Ada.Id)!.CurrentRunPace = pace);
        return states;
    }

    private List<State> PlayOnService()
    {
        var states = new List<State>();
        var world = game.Service.World;
        var account = Task.Run(() => world.Players.Follow(PlayerController.Instance.Id!)).GetAwaiter().GetResult();
        var entry = new WeightedMissionAreaContentDefinitionEntry
        {
            Mission = world.Content.All<ContentDefinition>().Single(mission => mission.Name == "TheWeirRoad"),
        };
        using var here = SharedScope.Enter(world.NewScope(new Random(7)));
        using var player = new MatchPlayer(new Entrant(account.TitlePlayerId), account);
        var runner = new RunnerCharacter(player, entry.Mission!);
        var battle = new MatchBattle(world, Guid.NewGuid().ToString(), entry, length, [runner], [], status => states.Add(new(status)), () => { });
        Play(battle, pace => runner.CurrentRunPace = pace);
        return states;
    }

    /// <summary>Plays the battle to its end, at the fast pace for the first 20 seconds of each minute.</summary>
    private void Play(BattleDriver battle, Action<RunPace> run)
    {
        battle.Start();
        for (var step = 0; battle.State != GameThreadState.Finished; step++)
        {
            battle.Update(Mailbox.StepTime);
            // The pace is set after the update, so it acts from the next step on. With 240 steps
            // to the minute, a step is a quarter of a second, and 80 of them make the 20 fast
            // seconds.
            run(step % 240 < 80 ? RunPace.Fast : RunPace.Normal);
            game.Host.Step();
        }
    }

    /// <summary>
    /// A record compares by value, and its floats without any tolerance.
    /// </summary>
    private sealed record State(TimeSpan Time, float Team, float Enemy, string? Objective, int Won)
    {
        public State(BattleRunStatusDetail status)
            : this(status.TimeElapsed, status.TeamHealth, status.EnemyHealth, status.EnemyObjectiveId, status.CompletedObjectives)
        {
        }
    }

    private sealed class Ada : LocalSimConfig.Player
    {
        public const string Id = "ada";

        public override string TitleID => Id;
        public override string DisplayName => "Ada";
        /// <summary>
        /// PlayOnService names no gear and passes just the account, so gear and level here have to
        /// match what that account runs with.
        /// </summary>
        public override Gear Gear => Assets.Get<Gear>("gear/GaleCleats");
        public override int GearLevel => 1;
    }

    private sealed class WatchedBattle(ContentDefinition mission, LocalSimConfig config, List<State> states)
        : LocalBattleRun(null, mission, config, prepareOnInit: false)
    {
        protected override void SendStatus(BattleRunStatusDetail status) => states.Add(new(status));

        protected override void OnEnded()
        {
        }
    }
}
