/*
 * Copies either an evaluated value or another variable into SetVariable. Fire picks the route by
 * context: an effect is replaced by its skill, a battle reads and writes its own variables,
 * persistent contexts load the variable's owner, and the rest go through FireOnCharacter.
 * FireAsync differs only for the persistent contexts, where it awaits both the value and the
 * owner. SetVariable must be set on every route.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>Writes a variable.</summary>
public class SetVariableTrigger : Trigger, IFiredInBattle,
    IFiredIn<IEternalQuestTaskContext>, IFiredIn<IEternalGameEventContext>, IFiredIn<IEternalGameEventTaskContext>
{
    /// <summary>
    /// AnotherVariable comes first, so it is what To holds when nothing has been chosen.
    /// </summary>
    public enum ValueType { AnotherVariable, Value }

    [DynamicContext] public VariableDefinition? SetVariable;
    public ValueType To;
    /// <summary>
    /// Read when To is AnotherVariable, and in FireOnCharacter also when Value evaluates to null.
    /// </summary>
    [DynamicContext] public VariableDefinition? ValueFromVariable;
    [DynamicContext, ValueType(nameof(AllowedValueType))] public IValue? Value;

    /// <summary>
    /// Limits Value to the type of the chosen variable; until one is chosen, any IValue is allowed.
    /// </summary>
    [JsonIgnore] public Type AllowedValueType => SetVariable?.VariableBaseType ?? typeof(IValue);

    protected internal override void Fire<C>(C context)
    {
        switch (context)
        {
            case ISkillEffectContext effectCtx:
                // Fires again with the skill as context, so Value must support SkillContext, and
                // the second pass ends in FireOnCharacter.
                Fire(effectCtx.SkillCtx);
                break;
            case IGameContext game:
                // The source is read from the battle without looking at its IsGlobal flag. A Value
                // that evaluates to null is written as null here; only FireOnCharacter falls back
                // to the variable.
                game.SetValue(SetVariable!, To == ValueType.Value ? ResolveValue(game) : game.GetValue(ValueFromVariable!));
                break;
            case IEternalQuestTaskContext or IEternalGameEventContext or IEternalGameEventTaskContext:
                var value = To == ValueType.Value ? ResolveValue(context) : ValueFromVariable!.ReadFor(context);
                SetVariable!.LoadOwner(context)!.SetValue(SetVariable!, value);
                break;
            default:
                FireOnCharacter(context);
                break;
        }
    }

    /// <summary>
    /// Persistent contexts may have to wait for their data, so they are awaited here instead of
    /// going through the synchronous Fire.
    /// </summary>
    protected internal override FrameTask FireAsync<C>(C context) =>
        context is IEternalQuestTaskContext or IEternalGameEventContext or IEternalGameEventTaskContext ? SetPersistentAsync(context) : base.FireAsync(context);

    /// <summary>
    /// Null has two meanings: To is AnotherVariable, or Value itself evaluated to null.
    /// FireOnCharacter treats both alike.
    /// </summary>
    private IValue? ResolveValue<C>(C context) => To == ValueType.Value ? Value.ProvideIn(context) : null;

    /// <summary>A delay or a loop may fire after its character has left the battle, where global variables are out of reach.</summary>
    private void FireOnCharacter<C>(C context) where C : class
    {
        using var trace = Tracelog.Current.StartNewContext("SetVariableTrigger");
        // The target is resolved first, so Value isn't evaluated when there is nowhere to write.
        if (SetVariable!.OwnerOf(context) is not { } target)
        {
            Tracelog.Current.Log("No variable set because game context was null.");
            return;
        }

        var value = ResolveValue(context);
        if (value is not null)
        {
            Tracelog.Current.Log("Using provided value.");
        }
        else if (ContextOwners.GameOf(context) is null && (ValueFromVariable is null or { IsGlobal: true }))
        {
            // Only a global or missing source stops the write here. Example: after the character
            // has left, copying one of its own character variables into another still goes on to
            // the branch below.
            Tracelog.Current.Log("No value to set because game context was null.");
            return;
        }
        else
        {
            Tracelog.Current.Log(
                ValueFromVariable!.IsGlobal
                    ? "Using value from global variable {VariableDefinitionId}"
                    : "Using value from character variable {VariableDefinitionId}",
                ValueFromVariable.Id);
            value = ValueFromVariable.ReadFor(context);
        }

        // The value may still be null here if the source variable held none; it is written all the
        // same.
        target.SetValue(SetVariable!, value);
        Tracelog.Current.Log(
            SetVariable!.IsGlobal ? "Updated global variable {VariableDefinitionId}" : "Updated character variable {VariableDefinitionId}",
            SetVariable.Id);
    }

    /// <summary>
    /// The value is fully awaited before the owner is loaded, so the write follows directly once
    /// the owner is there.
    /// </summary>
    private async FrameTask SetPersistentAsync<C>(C context) where C : class
    {
        var value = To == ValueType.Value ? await Value.ProvideInAsync(context) : await ValueFromVariable!.ReadForAsync(context);
        (await SetVariable!.LoadOwnerAsync(context))!.SetValue(SetVariable!, value);
    }
}
