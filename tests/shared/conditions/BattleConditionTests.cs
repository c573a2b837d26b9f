/*
 * Checks the conditions that look at the battle around a player: enemies, health and pace. The
 * Test helper asks a condition through an ObjectiveContext owned by the player, from whom the
 * condition finds the battle. The tests change enemies, team or pace between two questions, so the
 * order of their lines matters. Contexts without a battle and values of the wrong type are covered
 * as well.
 */
namespace OskelShared.Tests;

public class BattleConditionTests : BattleTest
{
    private bool Test(ICondition condition) => condition.TestIn(new ObjectiveContext { Owner = Player }, -1);

    [Fact]
    public void Enemies_are_watched_for_what_they_do()
    {
        // Left at its default, the condition asks for the absence of enemies, so it holds while
        // none has been added.
        Assert.True(Test(new EnemyPresentCondition()));
        Assert.True(Test(new EnemyUsingSkillsCondition()));

        var enemy = AddEnemy();
        Assert.True(Test(new EnemyPresentCondition { EnemyIsPresent = true }));
        Assert.False(Test(new EnemyUsingSkillsCondition { EnemyUsingSkills = true }));
        Assert.False(Test(new EnemyAttackingCondition { EnemyAttacking = true }));

        enemy.AnySkillsActive = true;
        Assert.True(Test(new EnemyUsingSkillsCondition { EnemyUsingSkills = true }));
        // A bare character is not a context that this condition accepts, and it throws instead of
        // answering false.
        Assert.Throws<InvalidCastException>(() => new EnemyUsingSkillsCondition().TestIn<ICharacterContext>(Player, -1));
    }

    [Theory]
    [InlineData(ConditionComparison.EqualTo, 50, true)]
    [InlineData(ConditionComparison.EqualTo, 50.5f, false)]
    [InlineData(ConditionComparison.NotEqualTo, 50, false)]
    [InlineData(ConditionComparison.LessThan, 50, false)]
    [InlineData(ConditionComparison.LessThanOrEqual, 50, true)]
    [InlineData(ConditionComparison.GreaterThan, 49, true)]
    [InlineData(ConditionComparison.GreaterThanOrEqual, 51, false)]
    public void Health_is_that_of_the_first_enemy_and_the_first_team(ConditionComparison comparison, float threshold, bool met)
    {
        var enemyHealth = new NPCHealthCondition { HealthComparison = comparison, Health = threshold };
        // Without an enemy the answer is false for every comparison, even NotEqualTo.
        Assert.False(Test(enemyHealth));
        AddEnemy().Health = 50;
        // The second enemy must not count: with LessThan and 50 its health of 7 would turn the
        // answer to true.
        AddEnemy().Health = 7;
        Assert.Equal(met, Test(enemyHealth));

        Team.Health = 50;
        Assert.Equal(met, Test(new TeamHealthCondition { HealthComparison = comparison, HealthValue = new FloatValue(threshold) }));
    }

    [Fact]
    public void Health_needs_a_battle_and_a_number()
    {
        var stranger = new ObjectiveContext { Owner = new TestPlayer("bo") };
        // This player is in no battle, which gives false, whereas a threshold that is not a number
        // throws.
        Assert.False(new NPCHealthCondition().TestIn(stranger, -1));
        Assert.False(new TeamHealthCondition().TestIn(stranger, -1));
        Assert.Throws<InvalidCastException>(() => Test(new TeamHealthCondition { HealthValue = new StringValue("50") }));
    }

    [Fact]
    public void A_pace_condition_names_the_pace_and_leaves_bots_alone()
    {
        var fast = new PlayerPaceCondition { ExpectedPace = RunPace.Fast };
        var skill = Equip(Player, new Skill());
        Assert.False(fast.TestIn(skill, -1));
        // For a bot the condition holds at any pace, so the pace does not keep it from choosing
        // the skill.
        Assert.True(fast.BotTest(skill, -1));
        Player.CurrentRunPace = RunPace.Fast;
        Assert.True(fast.TestIn(skill, -1));

        var metadata = new SkillMetadata();
        var slow = new PlayerPaceCondition { ExpectedPace = RunPace.Slow };
        // The first pace found goes on the card: the search looks inside the inverted condition
        // without reversing it, and the slow pace after it does not replace the fast one.
        new CompoundCondition { Conditions = [new AlwaysTrueCondition(), new InvertCondition { Condition = fast }, slow] }.GatherMetadata(skill, metadata);
        Assert.Equal(RunPace.Fast, metadata.ActivationPace);
    }
}
