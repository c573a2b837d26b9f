/*
 * Plays fights against single Raiders with the game's own content and two players. Each test puts
 * a Raider's objective on the team, runs frames and then measures what a blow really costs the
 * Raider, or reads the log. The content is registered for the lifetime of one test and released in
 * Dispose.
 */
namespace OskelShared.Tests;

/// <summary>The Raiders that have rules of their own.</summary>
public sealed class RaiderTests : BattleTest, IDisposable
{
    /// <summary>
    /// A field initializer runs before the base constructor, so the content is registered before
    /// the battle is set up.
    /// </summary>
    private readonly TestContent content = GameContent.Register();
    private readonly TestPlayer ben = new("ben");

    public RaiderTests()
    {
        Join(ben);
        (Player.CurrentRunPace, ben.CurrentRunPace) = (RunPace.Normal, RunPace.Normal);
    }

    public void Dispose() => content.Dispose();

    [Fact]
    public void The_bramblehogs_guard_drops_when_somebody_speeds_up_and_the_players_hear_of_it()
    {
        var bramblehog = Meet("Bramblehog");
        // Twelve half-second frames make six seconds. With the guard up, a blow of 10 costs only
        // 6; once Ben speeds up, the full 10 goes through.
        Frames(12, 0.5);
        Assert.Equal((6, SkillContext.State.Active), (LossFrom(bramblehog, 10), LastGuardMessage?.CurrentState));

        ben.CurrentRunPace = RunPace.Fast;
        Frames(1, 0.5);

        Assert.Equal((10, SkillContext.State.Cooldown), (LossFrom(bramblehog, 10), LastGuardMessage?.CurrentState));
    }

    [Fact]
    public void The_bramblehogs_guard_stays_down_while_somebody_runs_fast()
    {
        var bramblehog = Meet("Bramblehog");
        Player.CurrentRunPace = RunPace.Fast;
        // 120 ticks of half a second cover a full minute, and the guard must not return in any of
        // them.
        for (var tick = 0; tick < 120; tick++)
        {
            Frames(1, 0.5);
            Assert.Equal(10, LossFrom(bramblehog, 10));
        }
    }

    [Fact]
    public void Old_Cairn_counts_as_a_defeat_when_the_time_is_up()
    {
        Meet("OldCairn").Health = 50;
        for (var second = 0; second < 210; second++)
        {
            // Refilled before each frame so that the fight ends by its time limit and not by the
            // team's defeat.
            Team.Health = Team.StartingHealth;
            Frames(1);
        }

        var fight = Assert.Single(Game.ObjectiveLog!.GetAllObjectiveLogs(chronologicalOrder: true));
        Assert.Equal((false, 250), (fight.Success, fight.Points));
    }

    /// <summary>
    /// Other skills send the same kind of message, so only those whose effect is a health modifier
    /// count, and the latest tells the guard's present state.
    /// </summary>
    private SkillEffectAppliedDetail? LastGuardMessage =>
        Player.Messages.OfType<SkillEffectAppliedDetail>().LastOrDefault(message => message.EffectContext is HealthChangeModifierContext);

    private EnemyNpcContext Meet(string raider)
    {
        Team.AddObjective(GameContent.Store.Get<EnemyObjective>("objectives/" + raider).CreateNewContext(Team, TimeSpan.Zero));
        return Game.Characters.OfType<EnemyNpcContext>().Single();
    }

    private static float LossFrom(EnemyNpcContext raider, float blow)
    {
        // Refills the Raider first, so that repeated blows neither add up nor run into zero. The
        // loss is read back from the health because modifiers may reduce the blow, and rounding
        // hides float noise.
        var before = raider.Health = raider.StartingHealth;
        raider.Health -= blow;
        return MathF.Round(before - raider.Health, 3);
    }
}
