/*
 * Follows one skill through its states, frame by frame, and checks the triggers, effects and card
 * data that come with it. The constructor equips the player with a skill of 2 seconds of warm-up,
 * 3 of activity and 4 of cooldown, whose spies write to one shared log. The tests turn the
 * condition on and off between frames and then compare the log or the state. xUnit creates the
 * class anew for each test, so the log starts empty and changes to the skill stay within one test.
 */
namespace OskelShared.Tests;

public class SkillTests : BattleTest
{
    private readonly Switch condition = new();
    private readonly List<string> log = [];
    private readonly Skill skill;
    private readonly SkillContext context;

    public SkillTests()
    {
        skill = new()
        {
            Id = "kick",
            ActiveCondition = condition,
            WarmUpTimeSecondsValue = Int(2),
            MaxTimeSecondsValue = Int(3),
            CooldownTimeSecondsValue = Int(4),
            OnStartWarmUpTriggers = [new Spy("warm-up", log)],
            OnCancelWarmingUpTriggers = [new Spy("cancelled", log)],
            OnSkillActivateTriggers = [new Spy("active", log)],
            OnStartCoolingDownTriggers = [new Spy("cooldown", log)],
            OnCompletedCoolingDownTriggers = [new Spy("ready", log)],
            OnSkillStillCoolingDownTriggers = [new Spy("still cooling", log)],
            OnMaxUsesLimitReachedTriggers = [new Spy("used up", log)],
        };
        context = Equip(Player, skill);
    }

    [Fact]
    public void A_skill_warms_up_acts_cools_down_and_starts_over()
    {
        var phases = new List<(int Frame, SkillContext.State State)>();
        var frame = 0;
        // The handler reads the loop's variable when it is called, so each phase is stored with
        // the frame that caused it.
        context.OnStateChanged += (_, _, state) => phases.Add((frame, state));

        for (frame = 1; frame <= 11; frame++)
            Frames(1);

        // Each phase starts where the one before runs out: 1 + 2 = 3, 3 + 3 = 6, 6 + 4 = 10. The
        // skill then rests in Stopped for one frame before it warms up again.
        Assert.Equal(
        [
            (1, SkillContext.State.WarmUp), (3, SkillContext.State.Active), (6, SkillContext.State.Cooldown),
            (10, SkillContext.State.Stopped), (11, SkillContext.State.WarmUp),
        ], phases);
        // The second warm-up has begun by now, but a use counts only from activation.
        Assert.Equal(1, context.NumUses);
        Assert.Equal(["kick of gear activated"], Player.Notifications);
        Assert.Null(EventParameters.CurrentSkill);
    }

    [Fact]
    public void Losing_the_condition_cancels_the_warm_up()
    {
        // The warm-up began in frame 1 and would end in frame 3, the very frame that finds the
        // condition off.
        Frames(2);
        condition.On = false;
        Frames(1);

        Assert.Equal(SkillContext.State.Stopped, context.CurrentState);
        Assert.Equal(["warm-up", "cancelled"], log);
    }

    [Fact]
    public void Losing_the_condition_ends_the_active_time_and_the_cooldown_runs_out_all_the_same()
    {
        // Frame 3 activates the skill and frame 4 ends it early, so the cooldown lasts until frame
        // 8. The condition returns in frame 6, and the skill reports once that it is still
        // cooling, not again in frame 7.
        Frames(3);
        condition.On = false;
        Frames(2);
        condition.On = true;
        Frames(3);

        Assert.Equal(["warm-up", "active", "cooldown", "still cooling", "ready"], log);
    }

    [Fact]
    public void A_spent_skill_stays_stopped()
    {
        // The skill is already equipped, so this works only because the context reads the limit
        // from the skill itself.
        skill.MaxUses = 1;

        // The single use is over in frame 10. Frames 11 and 12 each try again and each report that
        // the skill is used up.
        Frames(12);

        Assert.Equal(["warm-up", "active", "cooldown", "ready", "used up", "used up"], log);
        Assert.Equal(SkillContext.State.Stopped, context.CurrentState);
    }

    [Fact]
    public void An_effect_starts_and_stops_once()
    {
        var effect = new CharacterHealthSkillEffect
        {
            Id = "gust",
            AmountValue = Int(1),
            SecondsIntervalValue = Int(1),
            OnEffectStartedTriggers = [new Spy("started", log)],
            OnEffectStoppedTriggers = [new Spy("stopped", log)],
        };

        context.AddEffect(new SkillEffect());  // nothing to run
        context.AddEffect(effect);
        var running = Assert.Single(context.ActiveEffects);
        // Both calls aim at the same running effect. The second finds it gone and must not fire
        // the stop trigger again.
        context.RemoveEffect(effect);
        context.RemoveEffectContext(running);

        Assert.Equal(["started", "stopped"], log);
    }

    /// <summary>
    /// The table has rows for levels 1 to 3. Level 0 reads the first row and level 10 the last.
    /// </summary>
    [Theory, InlineData(0, 0.9f), InlineData(1, 0.9f), InlineData(3, 0.7f), InlineData(10, 0.7f)]
    public void Screens_read_the_impact_from_the_row_of_the_level(int level, float impact)
    {
        skill.DisplayEffect = new HealthChangeModifier { MultiplierValue = PerLevel(0.9f, 0.8f, 0.7f) };

        Assert.Equal(impact, skill.GetSkillImpact(level));
    }

    [Fact]
    public void The_first_trigger_that_knows_decides_what_kind_of_skill_it_is()
    {
        ITrigger guard = new ApplyModifierTrigger
        {
            HealthChangeModifierTarget = ApplyModifierTrigger.Target.Team,
            OnHealthChange = new() { MultiplierValue = new FloatValue(0.5f) },
        };
        ITrigger attack = new SkillEffectTrigger
        {
            Effect = new CharacterHealthSkillEffect { EffectType = Effect.Type.Damage, AmountValue = Int(12), SecondsIntervalValue = Int(2) },
        };

        Assert.Equal((PlayerRole.Defender, 0.5f, null), Describe(guard, attack));
        Assert.Equal((PlayerRole.Attacker, 12f, TimeSpan.FromSeconds(2)), Describe(attack, guard));

        (PlayerRole, float?, TimeSpan?) Describe(params ITrigger[] triggers)
        {
            // The triggers sit inside a branch, so the metadata must be gathered through the
            // nesting. The first one that can describe itself sets type, amount and interval
            // together, and the later one overwrites none of them.
            skill.OnSkillActivateTriggers = [new IfThenElseTrigger { IfCondition = condition, ThenTriggers = [.. triggers] }];
            var metadata = new SkillMetadata();
            skill.GatherMetadata(context, metadata);
            Assert.Equal(TimeSpan.FromSeconds(3), metadata.MaxDuration);
            return (metadata.SkillType, metadata.EffectAmount, metadata.EffectInterval);
        }
    }

    /// <summary>
    /// Levels count from 1, so the first value belongs to level 1.
    /// </summary>
    private static ValueBasedOnGearLevel PerLevel(params float[] values) =>
        new() { Entries = [.. values.Select((value, i) => new ValueBasedOnGearLevel.Entry { Level = i + 1, Value = new FloatValue(value) })] };
}
