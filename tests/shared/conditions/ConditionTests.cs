/*
 * Checks the conditions that combine, invert, compare or remember, and the value that chooses by a
 * condition. None of them needs a battle, so the Test helper asks them in one empty SkillContext
 * that the tests share. Switch supplies the inner answers and counts the questions. Several tests
 * repeat the question through the asynchronous path or the one for bots, which must give the same
 * answer.
 */
namespace OskelShared.Tests;

public class ConditionTests
{
    private static readonly SkillContext anywhere = new();

    private static bool Test(ICondition condition) => condition.TestIn(anywhere, -1);

    /// <summary>
    /// The last number is how many inner conditions get asked. And over true, false, true stops at
    /// the false, after 2. An empty And is true, an empty Or false.
    /// </summary>
    [Theory]
    [InlineData(CompoundType.And, new bool[0], true, 0)]
    [InlineData(CompoundType.Or, new bool[0], false, 0)]
    [InlineData(CompoundType.And, new[] { true, false, true }, false, 2)]
    [InlineData(CompoundType.And, new[] { true, true }, true, 2)]
    [InlineData(CompoundType.Or, new[] { false, true, true }, true, 2)]
    [InlineData(CompoundType.Or, new[] { false, false }, false, 2)]
    public async Task A_compound_condition_short_circuits(CompoundType type, bool[] answers, bool result, int asked)
    {
        var switches = answers.Select(answer => new Switch(answer)).ToList();
        var compound = new CompoundCondition { Type = type, Conditions = [.. switches] };
        Assert.Equal(result, Test(compound));
        // Must come before the calls below, which ask the same switches again and raise the count.
        Assert.Equal(asked, switches.Sum(condition => condition.Tests));

        // The context can be null here because a Switch never looks at it.
        Assert.Equal(result, await compound.TestInAsync<IEternalPlayerContext>(null!, -1));
        Assert.Equal(result, compound.BotTest(anywhere, -1));
        Assert.Equal(!result, Test(new InvertCondition { Condition = compound }));
    }

    [Fact]
    public void A_condition_for_other_contexts_fails_when_its_turn_comes()
    {
        var verified = new IsPlayerAccountVerifiedCondition();
        // The same unsuitable condition does no harm while Or stops before it, and throws as soon
        // as And reaches it. The check is made when a condition is asked, not when the compound is
        // built.
        Assert.True(Test(new CompoundCondition { Type = CompoundType.Or, Conditions = [new AlwaysTrueCondition(), verified] }));
        Assert.Throws<InvalidCastException>(() => Test(new CompoundCondition { Conditions = [new AlwaysTrueCondition(), verified] }));
        Assert.Throws<InvalidCastException>(() => ((ICondition)verified).BotTest(anywhere, -1));
    }

    /// <summary>
    /// The inner answers are true, true, false, true. The first true already counts as a change
    /// from false, so it is seen in one direction and not in the other.
    /// </summary>
    [Theory]
    [InlineData(ChangeDirection.FalseToTrue, new[] { true, false, false, true })]
    [InlineData(ChangeDirection.TrueToFalse, new[] { false, false, true, false })]
    public void A_change_is_seen_once(ChangeDirection direction, bool[] seen)
    {
        var inner = new Switch();
        var changed = new ConditionResultChanged { IfCondition = inner, ChangedToo = direction };
        // The query is lazy: the four questions are asked in order while Assert.Equal reads it. A
        // second pass would start from the last remembered answer and give another result.
        var answers = new[] { true, true, false, true }.Select(now =>
        {
            inner.On = now;
            return Test(changed);
        });
        Assert.Equal(seen, answers);
    }

    [Fact]
    public void Battles_of_one_process_each_see_their_own_changes()
    {
        var changed = new ConditionResultChanged { IfCondition = new Switch() };
        Assert.True(Test(changed));
        using (var content = new TestContent())
        using (SharedScope.Enter(new SharedServices(content)))
            Assert.True(Test(changed));
        Assert.False(Test(changed));
    }

    /// <summary>
    /// The first value sets the type of the comparison: against the whole number 3, the 3.7 is cut
    /// to 3 and counts as equal. A text compared with a number gives false and does not throw.
    /// </summary>
    public static TheoryData<IValue, ConditionComparison, IValue, bool> Comparisons => new()
    {
        { new IntValue(3), ConditionComparison.EqualTo, new FloatValue(3.7f), true },
        { new IntValue(3), ConditionComparison.NotEqualTo, new IntValue(3), false },
        { new IntValue(3), ConditionComparison.LessThan, new IntValue(4), true },
        { new IntValue(3), ConditionComparison.LessThanOrEqual, new IntValue(3), true },
        { new IntValue(3), ConditionComparison.GreaterThan, new IntValue(3), false },
        { new IntValue(3), ConditionComparison.GreaterThanOrEqual, new IntValue(3), true },
        { new StringValue("a"), ConditionComparison.LessThan, new IntValue(3), false },
        { new MathValue(new IntValue(1), ValueOperation.Add, new IntValue(2)), ConditionComparison.EqualTo, new IntValue(3), true },
    };

    [Theory, MemberData(nameof(Comparisons))]
    public async Task Values_are_compared_as_they_are_provided(IValue first, ConditionComparison comparison, IValue second, bool result)
    {
        var condition = new ValueComparisonCondition { FirstValue = first, Comparison = comparison, SecondValue = second };
        Assert.Equal(result, Test(condition));
        Assert.Equal(result, await condition.TestInAsync<IEternalPlayerContext>(null!, -1));
    }

    [Fact]
    public void The_choice_of_a_second_value_follows_the_first()
    {
        // Without a first value there is nothing to choose from. A text allows only a text, while
        // a calculation leaves its type open and so offers time spans too.
        Assert.Empty(new ValueComparisonCondition().SecondValueBaseTypes);
        Assert.Equal([typeof(StringValue)], new ValueComparisonCondition { FirstValue = new StringValue() }.SecondValueBaseTypes);
        Assert.Contains(typeof(TimeSpanValue), new ValueComparisonCondition { FirstValue = new MathValue() }.SecondValueBaseTypes);
    }

    [Fact]
    public async Task A_condition_chooses_between_two_values()
    {
        var choice = new Switch();
        var value = new ConditionalValueProvider(choice, new IntValue(1), null);
        Assert.Equal(1, value.ProvideIn(anywhere).AsIntOrZero());
        choice.On = false;
        // The missing second value goes unnoticed until the condition turns false.
        Assert.Throws<NullReferenceException>(() => value.ProvideIn(anywhere));

        value.ElseValue = new IntValue(0);
        // The switch is still off, so this reads the value just set.
        Assert.Equal(0, (await value.ProvideInAsync<IEternalPlayerContext>(null!)).AsIntOrZero());
        // The condition appears under the name of its type, followed by both values.
        Assert.Equal("ConditionalValueProvider({Switch?1:0})", value.DescribeValue);
    }
}
