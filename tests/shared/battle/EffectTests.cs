/*
 * Checks effects that act over time and modifiers that change a health loss, using one skill
 * equipped on the player before each test. Frames pass time to the effects, and the results are
 * read from health, from the skill's totals and from the player's notifications.
 */
namespace OskelShared.Tests;

public class EffectTests : BattleTest
{
    private readonly SkillContext skill;

    public EffectTests() => skill = Equip(Player, new Skill { Id = "kick" });

    /// <summary>
    /// With frames of 0.4 s and an interval of 1 s the effect acts at 1.2 s and at 2.0 s. The
    /// surplus 0.2 s is kept, otherwise the second act would wait until frame 6. An interval of -1
    /// works like 1, and frames of 3 s still give one act each.
    /// </summary>
    [Theory]
    [InlineData(1, 0.4, new[] { 3, 5 })]
    [InlineData(-1, 0.4, new[] { 3, 5 })]
    [InlineData(1, 3, new[] { 1, 2, 3, 4, 5 })]
    [InlineData(0, 0.1, new[] { 1, 2, 3, 4, 5 })]
    public void An_effect_acts_at_its_interval_at_most_once_a_frame(int interval, double frame, int[] actsIn)
    {
        var enemy = AddEnemy();
        skill.AddEffect(Blow(10, interval));

        // The filter steps the battle as it runs, so `ToArray` is needed to run it once, before
        // the assertions.
        var acted = Enumerable.Range(1, 5).Where(_ =>
        {
            var before = enemy.Health;
            Frames(1, frame);
            return enemy.Health < before;
        }).ToArray();

        Assert.Equal(actsIn, acted);
        Assert.Same(Player, enemy.LastInteractedCharacter);
        Assert.Equal(-10 * actsIn.Length, skill.TotalImpact);
        Assert.Equal("kick dealt 10", Player.Notifications[0]);
        Assert.Equal(actsIn.Length, Player.Notifications.Count);
    }

    [Fact]
    public void Healing_a_healthy_team_counts_as_a_use_but_not_as_healing()
    {
        var messages = new Spy();
        skill.AddEffect(new CharacterHealthSkillEffect
        {
            EffectType = Effect.Type.Heal,
            AmountValue = Int(5),
            SecondsIntervalValue = Int(1),
            MessagesToSendWhenApplied = [messages],
        });

        Frames(1);

        Assert.Equal((100, 1, 0), (Team.Health, skill.TimesUsed, skill.TotalImpact));
        Assert.Single(messages.Fired);
        Assert.Empty(Player.Notifications);
    }

    [Fact]
    public void Modifiers_soften_a_loss_one_after_another()
    {
        Team.OnHealthChange.AddModifier(Guard("first"), skill);
        Team.OnHealthChange.AddModifier(Guard("second"), skill);

        // Each guard halves what the one before it left: 40 becomes 20, then 10, so 90 remain.
        Team.Health -= 40;
        Assert.Equal(90, Team.Health);
        Team.Health += 5;  // healing is not reduced
        Assert.Equal(95, Team.Health);
        // A new guard with the same id is enough to remove the first.
        Team.OnHealthChange.RemoveModifier(Guard("first"));
        Team.Health -= 10;

        Assert.Equal(90, Team.Health);
        Assert.Equal(["kick blocked 20", "kick blocked 10", "kick blocked 5"], Player.Notifications);

        static HealthChangeModifier Guard(string id) => new() { Id = id, MultiplierValue = new FloatValue(0.5f), MultiplyHealthIncrease = false };
    }

    [Fact]
    public void A_modifier_whose_owner_has_left_the_battle_still_works()
    {
        Team.OnHealthChange.AddModifier(new HealthChangeModifier { MultiplierValue = new FloatValue(0.5f) }, skill);
        Game.RemoveCharacter(Player);

        Team.Health -= 40;

        Assert.Equal(80, Team.Health);
    }

    [Fact]
    public void A_mission_entry_starts_after_its_waits()
    {
        var objective = new ExpositionObjective { Id = "story", TimeWindow = TimeSpan.FromSeconds(10) };
        Game.AddEffect(new AdvanceObjectiveEffect
        {
            AdditionalTime = TimeSpan.FromSeconds(1),
            ObjectiveEntry = new ContentDefinitionObjectiveEntry
            {
                ObjectiveValue = new ObjectiveValue(objective),
                WaitTimeBeforeStart = TimeSpan.FromSeconds(2),
            },
        });

        // The waits add up to 1 + 2 = 3 s. After three frames the objective is still not live; the
        // fourth starts it and ends the effect.
        Frames(3);
        Assert.Null(Game.CurrentObjective);
        Assert.True(Game.ContainsEffect<AdvanceObjectiveEffect>());
        Frames(1);

        Assert.Equal("story", Game.CurrentObjective!.TheObjectiveId);
        Assert.False(Game.ContainsEffect<AdvanceObjectiveEffect>());
    }

    private static CharacterHealthSkillEffect Blow(int amount, int interval) => new()
    {
        EffectTarget = CharacterHealthSkillEffect.Target.Enemy,
        EffectType = Effect.Type.Damage,
        AmountValue = Int(amount),
        SecondsIntervalValue = Int(interval),
    };
}
