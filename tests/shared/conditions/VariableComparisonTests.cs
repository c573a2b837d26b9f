/*
 * Checks how a variable is compared with a fixed value or with another variable, in a battle,
 * outside of one and in a live event's task. Compare builds the condition from its arguments, and
 * the battle fixture supplies the game, the player and the equipped skill that serve as contexts.
 */
namespace OskelShared.Tests;

public class VariableComparisonTests : BattleTest
{
    private readonly VariableDefinition own = new() { Id = "own", StartingValue = Int(3) };
    private readonly GlobalVariableDefinition global = new() { Id = "global", StartingValue = Int(5) };

    /// <summary>
    /// A null value selects the other variable as the second operand. OtherVariable is filled in
    /// either way, so a test can pass both and check the fallback.
    /// </summary>
    private static VariableComparisonCondition Compare(
        VariableDefinition variable, ConditionComparison comparison, IValue? value, VariableDefinition? other = null) => new()
        {
            Variable = variable,
            Comparison = comparison,
            To = value == null ? VariableComparisonCondition.ValueType.AnotherVariable : VariableComparisonCondition.ValueType.Value,
            OtherValue = value,
            OtherVariable = other,
        };

    [Fact]
    public void Variables_are_compared_with_values_and_with_each_other()
    {
        var skill = Equip(Player, new Skill());
        Assert.True(Compare(own, ConditionComparison.GreaterThanOrEqual, Int(3)).TestIn(skill, -1));
        Assert.True(Compare(own, ConditionComparison.LessThan, null, global).TestIn(skill, -1));
        Assert.True(Compare(global, ConditionComparison.EqualTo, Int(5)).TestIn<IGameContext>(Game, -1));
        // The text "4" is not read as a number: 3 < 4 would be true, but the comparison answers
        // false.
        Assert.False(Compare(own, ConditionComparison.LessThan, new StringValue("4")).TestIn(skill, -1));

        // When the value resolves to null, the comparison falls back to the other variable.
        var lost = new VariableCurrentValue(global);
        var stranger = new TestPlayer("bo");
        // The global variable can't be resolved for this player outside the battle, so own is
        // compared with own, 3 with 3.
        Assert.True(Compare(own, ConditionComparison.EqualTo, lost, own).TestIn<ICharacterContext>(stranger, -1));
    }

    [Theory]
    [InlineData(ConditionComparison.EqualTo, false)]
    [InlineData(ConditionComparison.NotEqualTo, true)]
    [InlineData(ConditionComparison.LessThanOrEqual, false)]
    [InlineData(ConditionComparison.GreaterThanOrEqual, false)]
    public void A_missing_second_value_is_not_a_zero(ConditionComparison comparison, bool isTrue)
    {
        // If the missing global variable counted as 0, the three comparisons that include equality
        // would be true. Only NotEqualTo may hold.
        var zero = new VariableDefinition { Id = "zero", StartingValue = Int(0) };
        var outsideOfBattle = new TestPlayer("bo");
        Assert.Equal(isTrue, Compare(zero, comparison, null, global).TestIn<ICharacterContext>(outsideOfBattle, -1));
    }

    [Fact]
    public async Task A_live_events_task_sees_the_variables_of_its_event_and_player()
    {
        var player = new PersistentPlayer();
        var ofPlayer = new EternalPlayerVariableDefinition { Id = "player", StartingValue = Int(0) };
        var ofEvent = new GameEventVariableDefinition { Id = "event", StartingValue = Int(0) };
        // Both values differ from the starting value 0, so reading just one of them would compare
        // 4 with 0 and fail.
        player.SetValue(ofPlayer, Int(4));
        player.Event.SetValue(ofEvent, Int(4));

        IEternalGameEventTaskContext task = player.EventTask;
        var equal = Compare(ofPlayer, ConditionComparison.EqualTo, null, ofEvent);
        Assert.True(equal.TestIn(task, -1));
        Assert.True(await equal.TestInAsync(task, -1));
        // One synchronous and one asynchronous evaluation may cause two loads in total, so
        // additional loading in either fails the test.
        Assert.Equal(2, player.VariableLoads);
    }
}
