/*
 * Drives AnyAction, an action set up as data that finds a member by name, resolves its parameters
 * and invokes it. The shared Gate component is the target for several tests, which build their
 * actions with Call, run them to completion on the TestHost and then read what was left in the
 * gate or the log. Gate offers methods, fields, a static member and two kinds of awaitable, so one
 * target covers the different ways of invoking.
 */
using System.Reflection;
using Trailvex.Client.Utility;
using Mode = Trailvex.Client.Utility.AnyAction.ErrorHandlingMode;

namespace Trailvex.Client.Tests;

public sealed class AnyActionTests : IDisposable
{
    private readonly TestHost game = new();
    private readonly Gate gate = new SceneObject("gate").AddComponent<Gate>();
    private readonly EngineLogTail log = new();

    public void Dispose()
    {
        log.Dispose();
        game.Dispose();
    }

    [Fact]
    public void A_method_gets_its_parameters_from_three_sources_and_hands_its_awaited_result_on()
    {
        // Open gets "Wren" from a configured constant and 3 from a getter that has to be awaited
        // itself, because CountGuests returns a Task.
        var action = Call(nameof(Gate.Open),
            new AnyActionParamEntry { configuredParam = new ConfiguredAnyActionParam_String { Value = "Wren" } },
            new AnyActionParamEntry
            {
                entryType = AnyActionParamEntry.EntryType.DynamicGetter,
                getterParam = new() { componentInstance = gate, nameOfMemberToInvoke = nameof(Gate.CountGuests) },
            });
        // ProvidedValue passes on the string that the awaited Open returned, which is the third
        // source.
        action.onSuccessActions.Add(Call(nameof(Gate.Note), new AnyActionParamEntry { entryType = AnyActionParamEntry.EntryType.ProvidedValue }));
        // Guests is a field, so the configured 9 is assigned instead of being passed to a call.
        action.onSuccessActions.Add(Call(nameof(Gate.Guests), new AnyActionParamEntry { configuredParam = new ConfiguredAnyActionParam_Int { Value = 9 } }));

        game.Run(action.ExecuteActionAsync());

        Assert.Equal("Wren and 3 guests", gate.Noted);
        Assert.Equal(9, gate.Guests);
    }

    [Fact]
    public void A_static_member_needs_no_target()
    {
        var action = new AnyAction { nameOfTypeThatContainsMethod = typeof(Gate).AssemblyQualifiedName, nameOfMemberToInvoke = nameof(Gate.Shut) };
        // The flag is static and outlives a test, so it is reset before the action runs.
        Gate.IsShut = false;

        game.Run(action.ExecuteActionAsync());

        Assert.True(Gate.IsShut);
    }

    [Theory]
    [InlineData(Mode.Throw, true, null, null)]
    [InlineData(Mode.LogAndIgnore, false, null, "An error occurred while trying to execute this action: The gate is stuck.")]
    [InlineData(Mode.ErrorCallback, false, "System.FormatException: The gate is stuck.", null)]
    public void A_failure_is_thrown_logged_or_handed_on(Mode mode, bool throws, string? noted, string? logged)
    {
        var action = Call(nameof(Gate.Jam));
        action.errorHandlingMode = mode;
        // In ErrorCallback mode the provided value is the exception, which Note keeps as its
        // ToString text.
        action.onErrorActions.Add(Call(nameof(Gate.Note), new AnyActionParamEntry { entryType = AnyActionParamEntry.EntryType.ProvidedValue }));

        var failure = Record.Exception(() => game.Run(action.ExecuteActionAsync()));

        Assert.Equal(throws, failure is FormatException);
        // ToString adds the stack trace on further lines, so only the first line is compared,
        // without a trailing carriage return.
        Assert.Equal(noted, gate.Noted?.Split('\n')[0].TrimEnd());
        // When no log text is expected, the search word becomes "error", and the row then demands
        // that no logged text contains it.
        Assert.Equal(logged != null, log.Texts.Exists(text => text.Contains(logged ?? "error")));
    }

    /// <summary>
    /// Mistakes in the wiring reach the caller even under LogAndIgnore and ErrorCallback, unlike
    /// exceptions thrown by the invoked member.
    /// </summary>
    [Fact]
    public void What_is_wired_up_wrongly_fails_whatever_the_mode()
    {
        var unknown = Call("Vanish");
        unknown.errorHandlingMode = Mode.LogAndIgnore;
        Assert.Equal("ExecuteActionAsync cannot execute member named Vanish because the member was not found or was invalid.", FailureOf(unknown));

        var alone = new AnyAction
        {
            nameOfTypeThatContainsMethod = typeof(Gate).AssemblyQualifiedName,
            nameOfMemberToInvoke = nameof(Gate.Jam),
            errorHandlingMode = Mode.ErrorCallback,
        };
        Assert.Equal("Configured member 'Jam' is not static, but no target object is configured.", FailureOf(alone));

        // TickCount is a property, neither a method nor a field, and this ends in an
        // InvalidCastException.
        var property = new AnyAction
        {
            nameOfTypeThatContainsMethod = typeof(Environment).AssemblyQualifiedName,
            nameOfMemberToInvoke = nameof(Environment.TickCount),
        };
        Assert.Throws<InvalidCastException>(() => game.Run(property.ExecuteActionAsync()));

        string FailureOf(AnyAction action) => Assert.Throws<TargetInvocationException>(() => game.Run(action.ExecuteActionAsync())).Message;
    }

    [Fact]
    public void A_field_without_a_parameter_is_emptied()
    {
        gate.Guests = 4;

        // Call without parameters leaves the list empty, and the field then receives the default
        // of its type, 0 for an int.
        game.Run(Call(nameof(Gate.Guests)).ExecuteActionAsync());

        Assert.Equal(0, gate.Guests);
    }

    [Fact]
    public void A_list_runs_in_order_past_its_gaps()
    {
        var list = new SceneObject("list").AddComponent<GenericAnyActionBehaviour>();
        // No parameters go with the format, so {gate} must reach the log literally; the null entry
        // is skipped and reported.
        list.actionsToPerform =
        [
            new() { actionTargetType = AnyAction.TargetType.Logging, actionLogLevel = AnyAction.LogLevel.Warning, actionLogStringFormat = "The {gate} opens." },
            null,
            Call(nameof(Gate.CountGuests)),
        ];

        list.FireAndForgetExecutingActions();
        // Nothing is awaited here, so frames are stepped by hand to let CountGuests get past its
        // NextFrame.
        game.Step(frames: 8);

        Assert.Contains(log.Texts, text => text.Contains("The {gate} opens."));
        Assert.Contains(log.Texts, text => text.Contains("ExecuteActionsAsync Attempted to execute all actions, but some actions were null and were skipped."));
    }

    [Fact]
    public void Actions_can_be_authored()
    {
        var action = Assets.Read<AnyAction>("""
            {
              "nameOfMemberToInvoke": "Open",
              "errorHandlingMode": "LogAndIgnore",
              "actionParameters": [
                { "configuredParam": { "$type": "ConfiguredAnyActionParam_Vector2Int", "Value": { "X": 3, "Y": 4 } } },
                { "configuredParam": { "$type": "ConfiguredAnyActionParam_Decimal", "Value": "1.5" } }
              ]
            }
            """);

        // Only the parameters are resolved, so the action needs no target although it names Open.
        var values = game.Run(action.ResolveActionParametersAsync(null));

        Assert.Equal([new Vector2Int(3, 4), 1.5m], values);
    }

    private AnyAction Call(string member, params List<AnyActionParamEntry> parameters) =>
        new() { componentInstance = gate, nameOfMemberToInvoke = member, actionParameters = parameters };

    private sealed class Gate : Component
    {
        public static bool IsShut;
        public int Guests;

        public string? Noted { get; private set; }

        public static void Shut() => IsShut = true;

        public async FrameTask<string> Open(string name, int guests)
        {
            await FrameTask.NextFrame();
            return $"{name} and {guests} guests";
        }

        public async Task<int> CountGuests()
        {
            await FrameTask.NextFrame();
            return 3;
        }

        public void Note(object news) => Noted = news.ToString();

        public void Jam() => throw new FormatException("The gate is stuck.");
    }
}
