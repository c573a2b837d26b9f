/*
 * Loads this enemy from the content store, puts it up against two players and measures its guard
 * by the health it loses to a blow of 10. The constructor sets both players to normal pace; each
 * test then changes one pace and steps the battle.
 */
namespace OskelShared.Tests;

/// <summary>The Raider whose guard drops when somebody speeds up.</summary>
public sealed class BramblehogTests : BattleTest, IDisposable
{
    /// <summary>
    /// Registered in a field initialiser, so the store is filled before the constructor body reads
    /// from it.
    /// </summary>
    private readonly TestContent content = GameContent.Register();
    private readonly TestPlayer ben = new("ben");
    private readonly EnemyNpcContext bramblehog;

    public BramblehogTests()
    {
        Join(ben);
        bramblehog = (EnemyNpcContext)GameContent.Store.Get<EnemyNpc>("raiders/Bramblehog").CreateNewContext(Game);
        Game.AddCharacter(bramblehog);
        (Player.CurrentRunPace, ben.CurrentRunPace) = (RunPace.Normal, RunPace.Normal);
    }

    public void Dispose() => content.Dispose();

    [Fact]
    public void Its_guard_drops_when_somebody_speeds_up_and_the_players_hear_of_it()
    {
        Frames(12, 0.5);
        Assert.Equal((6, SkillContext.State.Active), (LossFrom(10), LastGuardMessage?.CurrentState));

        ben.CurrentRunPace = RunPace.Fast;
        Frames(1, 0.5);

        Assert.Equal((10, SkillContext.State.Cooldown), (LossFrom(10), LastGuardMessage?.CurrentState));
    }

    [Fact]
    public void It_stays_down_while_somebody_runs_fast()
    {
        Player.CurrentRunPace = RunPace.Fast;
        for (var tick = 0; tick < 120; tick++)
        {
            Frames(1, 0.5);
            Assert.Equal(10, LossFrom(10));
        }
    }

    private SkillEffectAppliedDetail? LastGuardMessage =>
        Player.Messages.OfType<SkillEffectAppliedDetail>().LastOrDefault(message => message.EffectContext is HealthChangeModifierContext);

    private float LossFrom(float blow)
    {
        // Health is refilled first, so that blows do not add up, and the rounding removes float
        // noise. A guarded blow of 10 costs 6.
        var before = bramblehog.Health = bramblehog.StartingHealth;
        bramblehog.Health -= blow;
        return MathF.Round(before - bramblehog.Health, 3);
    }
}
