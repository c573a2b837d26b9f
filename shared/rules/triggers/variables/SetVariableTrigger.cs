using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>Writes a variable.</summary>
public class SetVariableTrigger : Trigger, IFiredInBattle,
    IFiredIn<IEternalQuestTaskContext>, IFiredIn<IEternalGameEventContext>, IFiredIn<IEternalGameEventTaskContext>
{
    public enum ValueType { AnotherVariable, Value }

    [DynamicContext] public VariableDefinition? SetVariable;
    public ValueType To;
    [DynamicContext] public VariableDefinition? ValueFromVariable;
    [DynamicContext, ValueType(nameof(AllowedValueType))] public IValue? Value;

    [JsonIgnore] public Type AllowedValueType => SetVariable?.VariableBaseType ?? typeof(IValue);

    protected internal override void Fire<C>(C context)
    {
        switch (context)
        {
            case ISkillEffectContext effectCtx:
                Fire(effectCtx.SkillCtx);
                break;
            case IGameContext game:
                game.SetValue(SetVariable!, To == ValueType.Value ? ResolveValue(game) : game.GetValue(ValueFromVariable!));
                break;
            default:
                if (ContextOwners.CharacterOf(context) is { } character)
                    Fire(character, ResolveValue(context));
                else
                    SetPersistent(context);
                break;
        }
    }

    protected internal override async FrameTask FireAsync<C>(C context)
    {
        var value = To == ValueType.Value
            ? await Value.ProvideInAsync(context)
            : (await FindStoreAsync(context, ValueFromVariable)).GetValue(ValueFromVariable!);
        (await FindStoreAsync(context, SetVariable)).SetValue(SetVariable!, value);
    }

    private IValue? ResolveValue<C>(C context) => To == ValueType.Value ? Value.ProvideIn(context) : null;

    private void Fire(ICharacterContext character, IValue? valueToSet)
    {
        using var trace = Tracelog.Current.StartNewContext("SetVariableTrigger");
        if (valueToSet is not null)
        {
            Tracelog.Current.Log("Using provided value.");
        }
        else
        {
            var global = ValueFromVariable!.IsGlobal;
            Tracelog.Current.Log(
                global ? "Using value from global variable {VariableDefinitionId}" : "Using value from character variable {VariableDefinitionId}",
                ValueFromVariable.Id);
            valueToSet = FindStore(character, global).GetValue(ValueFromVariable);
        }
        FindStore(character, SetVariable!.IsGlobal).SetValue(SetVariable, valueToSet);
        Tracelog.Current.Log(
            SetVariable.IsGlobal ? "Updated global variable {VariableDefinitionId}" : "Updated character variable {VariableDefinitionId}",
            SetVariable.Id);
    }

    private static IVariableContext FindStore(ICharacterContext character, bool global) => global ? character.GameContext! : character;

    /// <summary>A player's variables that are still loading are not waited for: what is there now counts.</summary>
    private void SetPersistent<C>(C context)
    {
        var value = To == ValueType.Value ? Value.ProvideIn(context) : FindStore(context!, ValueFromVariable).GetValue(ValueFromVariable!);
        FindStore(context!, SetVariable).SetValue(SetVariable!, value);
    }

    /// <summary>Where a variable of a quest or live event lives: on the player, on the event, or on the context itself.</summary>
    private static IVariableContext FindStore(object context, VariableDefinition? variable) => variable switch
    {
        EternalPlayerVariableDefinition => ContextOwners.PlayerOf(context)!,
        GameEventVariableDefinition when context is IEternalGameEventTaskContext task => task.Event!,
        _ => (IVariableContext)context,
    };

    private static async FrameTask<IVariableContext> FindStoreAsync(object context, VariableDefinition? variable)
    {
        var store = FindStore(context, variable);
        if (store is IEternalPlayerContext player)
            await player.LoadEternalVariables();
        return store;
    }
}
