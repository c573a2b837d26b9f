/*
 * Covers the triggers that change the health of characters and of the team, and the modifiers that
 * soften such changes. Each test fires a trigger in the context of a character, a skill or the
 * game, then reads the health, the modifier counts or the notifications the test player collected.
 * The context matters: fired from a skill, a change is credited to the player who owns that skill.
 */
namespace OskelShared.Tests;

public class HealthTriggerTests : BattleTest
{
    /// <summary>
    /// Each case starts at 50 of 100: setting 150 stops at 100, adding 30 gives 80, subtracting 60
    /// stops at 0, and Full ignores its amount of 0.
    /// </summary>
    [Theory]
    [InlineData(ModifyCharacterHealthTrigger.ModifyAction.Set, 150, 100)]
    [InlineData(ModifyCharacterHealthTrigger.ModifyAction.Add, 30, 80)]
    [InlineData(ModifyCharacterHealthTrigger.ModifyAction.Subtract, 60, 0)]
    [InlineData(ModifyCharacterHealthTrigger.ModifyAction.Full, 0, 100)]
    public void A_characters_health_changes_within_its_bounds(ModifyCharacterHealthTrigger.ModifyAction action, int amount, float health)
    {
        Player.Health = 50;

        // The type argument is written out so that the trigger is fired for the interface;
        // inference would pick the player's own class.
        Fire<ICharacterContext>(new ModifyCharacterHealthTrigger { UseCurrentCharacter = true, Action = action, Amount = Int(amount) }, Player);

        Assert.Equal(health, Player.Health);
    }

    [Fact]
    public void A_players_skill_gets_the_credit_for_what_really_changed()
    {
        var skill = Equip(Player, new Skill { Id = "kick" });
        var enemy = AddEnemy(100);
        // With 95 of 100 left, a heal of 10 can restore only 5, and 5 is what the notification
        // must say. The enemy has room for the whole blow of 30.
        Player.Health = 95;

        Fire(new ModifyCharacterHealthTrigger
        {
            TargetCharacter = new CharacterContextValue(enemy),
            Action = ModifyCharacterHealthTrigger.ModifyAction.Subtract,
            Amount = Int(30),
        }, skill);
        Fire(new ModifyCharacterHealthTrigger { UseCurrentCharacter = true, Action = ModifyCharacterHealthTrigger.ModifyAction.Add, Amount = Int(10) }, skill);

        Assert.Equal(["kick dealt 30", "kick healed 5"], Player.Notifications);
        Assert.Same(Player, enemy.LastInteractedCharacter);
    }

    [Fact]
    public void A_target_that_has_left_is_left_alone()
    {
        var enemy = AddEnemy(100);
        // The value holds on to the enemy, so after the removal the trigger still receives a
        // target, but one that is no longer in the game.
        var target = new CharacterContextValue(enemy);
        Game.RemoveCharacter(enemy);

        Fire<IGameContext>(new ModifyCharacterHealthTrigger { TargetCharacter = target, Amount = Int(1) }, Game);

        Assert.Equal(100, enemy.Health);
    }

    [Fact]
    public void A_player_whose_own_trigger_removes_him_still_hears_of_it()
    {
        var skill = Equip(Player, new Skill { Id = "last stand" });
        // Reaching zero health now removes the player in the middle of his own trigger. The
        // notification for the 100 lost must arrive although his game context is null by then.
        Player.Character = new GenericCharacter { DespawnOnZeroHealth = true };

        Fire(new ModifyCharacterHealthTrigger { UseCurrentCharacter = true, Amount = Int(0) }, skill);

        Assert.Null(Player.GameContext);
        Assert.Equal(["last stand dealt 100"], Player.Notifications);
    }

    /// <summary>
    /// From 50, a decrease of -20 still lowers the health to 30, so the sign of the amount does not
    /// turn it into a gain. An increase of 80 stops at 100, setting -5 stops at 0, and the full
    /// flag overrules the amount of 5.
    /// </summary>
    [Theory]
    [InlineData(ModifyTeamHealthTrigger.Effect.Decrease, -20, false, 30)]
    [InlineData(ModifyTeamHealthTrigger.Effect.Increase, 80, false, 100)]
    [InlineData(ModifyTeamHealthTrigger.Effect.Set, -5, false, 0)]
    [InlineData(ModifyTeamHealthTrigger.Effect.Set, 5, true, 100)]
    public void The_teams_health_changes_within_its_bounds(ModifyTeamHealthTrigger.Effect direction, int amount, bool full, float health)
    {
        Team.Health = 50;

        Fire<ICharacterContext>(new ModifyTeamHealthTrigger { Direction = direction, Amount = Int(amount), SetHealthFull = full }, Player);

        Assert.Equal(health, Team.Health);
    }

    [Fact]
    public void A_modifier_goes_to_its_target_and_comes_off_again()
    {
        var skill = Equip(Player, new Skill());
        var enemy = AddEnemy();
        var guard = new HealthChangeModifier { Id = "guard", MultiplierValue = new FloatValue(0.5f) };

        // One firing per target puts one guard each on the enemy, the team and the player. The
        // removal below names only the team, so the other two counts must stay at 1.
        foreach (var target in Enum.GetValues<ApplyModifierTrigger.Target>())
            Fire(new ApplyModifierTrigger { OnHealthChange = guard, HealthChangeModifierTarget = target }, skill);
        Assert.Equal((1, 1, 1), Count());
        Fire(new ApplyModifierTrigger
        {
            OnHealthChange = guard,
            HealthChangeModifierTarget = ApplyModifierTrigger.Target.Team,
            HealthChangeModifierAction = ApplyModifierTrigger.Action.Remove,
        }, skill);

        Assert.Equal((1, 0, 1), Count());

        (int, int, int) Count() => (enemy.OnHealthChange.Count, Team.OnHealthChange.Count, Player.OnHealthChange.Count);
    }

    [Fact]
    public void Of_two_equal_guards_a_skill_takes_off_its_own()
    {
        var ben = new TestPlayer("ben");
        Join(ben);
        var guard = new HealthChangeModifier { Id = "guard", MultiplierValue = new FloatValue(0.5f) };
        // Skill id and modifier are the same for both players, so only the skill context tells the
        // two guards apart.
        var (first, second) = (Equip(Player, new Skill { Id = "step" }), Equip(ben, new Skill { Id = "step" }));
        Apply(first, ApplyModifierTrigger.Action.Add);
        Apply(second, ApplyModifierTrigger.Action.Add);

        Apply(second, ApplyModifierTrigger.Action.Remove);
        // Ben's guard is gone and Ada's halves the blow of 40, which credits her with 20. Had the
        // wrong guard been removed, the notification would have gone to Ben.
        Team.Health -= 40;

        Assert.Equal(["step blocked 20"], Player.Notifications);
        Assert.Empty(ben.Notifications);

        void Apply(SkillContext skill, ApplyModifierTrigger.Action action) => Fire(new ApplyModifierTrigger
        {
            OnHealthChange = guard,
            HealthChangeModifierTarget = ApplyModifierTrigger.Target.Team,
            HealthChangeModifierAction = action,
        }, skill);
    }

    /// <summary>
    /// The static type of the context argument decides which kind of context the trigger is fired
    /// for, unless the caller names the type.
    /// </summary>
    private static void Fire<C>(ITrigger trigger, C context) => trigger.FireIn(context);
}
