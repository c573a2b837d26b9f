/*
 * Checks the rules variable definitions enforce: which contexts may use them, which values may be
 * assigned, and which starting types may be stored. The last test covers
 * OverrideMissionGlobalVariables, which matches its entries against a mission's variables when
 * OriginalVars is assigned. That test runs as one sequence, each removal building on the state
 * left by the step before.
 */
namespace OskelShared.Tests;

public class VariableDefinitionTests
{
    private static readonly Type[] ofCharacters =
        [typeof(SkillContext), typeof(ICharacterContext), typeof(ISkillEffectContext), typeof(IMapBarricadeNodeContext)];

    /// <summary>
    /// IEternalPlayerContext is in no row, so the test also demands that every definition here
    /// refuses it. Event variables reach event tasks, but task variables do not reach the event.
    /// </summary>
    public static TheoryData<VariableDefinition, Type[]> Contexts => new()
    {
        { new VariableDefinition(), ofCharacters },
        { new GlobalVariableDefinition(), [.. ofCharacters, typeof(BattleGameContext)] },
        { new EternalPlayerVariableDefinition(), [typeof(IEternalQuestTaskContext), typeof(IEternalGameEventContext), typeof(IEternalGameEventTaskContext)] },
        { new EternalQuestTaskVariableDefinition(), [typeof(IEternalQuestTaskContext)] },
        { new GameEventVariableDefinition(), [typeof(IEternalGameEventContext), typeof(IEternalGameEventTaskContext)] },
        { new GameEventTaskVariableDefinition(), [typeof(IEternalGameEventTaskContext)] },
    };

    [Theory, MemberData(nameof(Contexts))]
    public void A_variable_is_for_the_rules_of_some_contexts(VariableDefinition variable, Type[] allowed)
    {
        Type[] all =
        [
            .. ofCharacters, typeof(BattleGameContext),
            typeof(IEternalPlayerContext), typeof(IEternalQuestTaskContext), typeof(IEternalGameEventContext), typeof(IEternalGameEventTaskContext),
        ];
        // Where keeps the order of the full list and Assert.Equal compares in order, so each
        // expected row must list its types in that same order.
        Assert.Equal(allowed, all.Where(variable.IsAllowedInContext));
    }

    [Fact]
    public void Numbers_share_one_kind_of_variable()
    {
        // An integer variable accepts a double one and one with no starting value set, but a null
        // definition is refused. A string variable does not accept a number.
        var number = new VariableDefinition { StartingValue = new IntValue(3) };
        Assert.True(number.IsAssignableFrom(new VariableDefinition { StartingValue = new DoubleValue(2.5) }));
        Assert.True(number.IsAssignableFrom(new VariableDefinition()));
        Assert.False(number.IsAssignableFrom(null));
        Assert.False(new VariableDefinition { StartingValue = new StringValue("") }.IsAssignableFrom(number));
    }

    [Fact]
    public void Only_what_can_be_stored_may_outlast_a_run()
    {
        // The same task value is accepted as the start of an event variable and a battle variable,
        // and refused only for the player variable.
        var task = new GameEventTaskContextValue();
        Assert.True(new GameEventVariableDefinition { StartingValue = task }.IsAllowedVariableType(out _, out _));
        Assert.True(new VariableDefinition { StartingValue = task }.IsAllowedVariableType(out _, out _));

        Assert.False(new EternalPlayerVariableDefinition { StartingValue = task }.IsAllowedVariableType(out var message, out var kind));
        Assert.Equal(MessageKind.Error, kind);
        Assert.StartsWith("StartingValue must be one of the following types:\n\t\u2022 NullValue\n\t\u2022 BooleanValue", message);
        // Splitting gives one piece more than there are line breaks, so 16 is the number of lines
        // below the heading. Adding or removing a listed type changes it.
        Assert.Equal(16, message!.Split('\n').Length - 1);
    }

    [Fact]
    public void Overrides_follow_the_variables_they_override()
    {
        var (a, b, c) = (Variable("a"), Variable("b"), Variable("c"));
        var overrides = new OverrideMissionGlobalVariables
        {
            InheritedEntries = [new() { ReadOnlyVariable = a, Value = new IntValue(5) }, new() { ReadOnlyVariable = c }],
            NewEntries = [new() { NewVariable = b, Value = new IntValue(7) }],
        };

        // Assigning the mission reconciles the entries: a keeps its override of 5 and picks up the
        // initial value 1, while c is dropped because the mission lacks it. The new entry for b
        // stays, and Variables lists inherited entries before new ones.
        overrides.OriginalVars = Mission((a, new IntValue(1)), (b, new IntValue(2)), (Variable("d"), null));
        var inherited = Assert.Single(overrides.InheritedEntries);
        Assert.Equal((a, 5, 1), (inherited.CurrentVariable, inherited.Value.AsIntOrZero(), inherited.InitialValue.AsIntOrZero()));
        Assert.Equal([a, b], overrides.Variables.Select(entry => entry.CurrentVariable));

        overrides.RemoveEntry(inherited);
        Assert.Equal([b], overrides.Variables.Select(entry => entry.CurrentVariable));
        // With both overrides removed, InheritedEntries holds a and b, the mission variables that
        // have an initial value; d, whose value is null, is absent.
        overrides.RemoveEntry(overrides.NewEntries[0]);
        Assert.Equal([a, b], overrides.InheritedEntries.Select(entry => entry.CurrentVariable));

        // Without a mission there is nothing to override, so no entry of either kind remains.
        overrides.OriginalVars = null;
        Assert.Empty(overrides.AllEntries);
    }

    private static GlobalVariableDefinition Variable(string id) => new() { Id = id };

    private static MissionGlobalVariables Mission(params (GlobalVariableDefinition Variable, IValue? Value)[] variables) =>
        new()
        {
            InitialGlobalVariables =
        [
            .. variables.Select(entry => new MissionGlobalVariableValuePair { Variable = entry.Variable, InitialValue = entry.Value }),
        ]
        };
}
