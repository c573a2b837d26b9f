namespace OskelShared.Package.Rules;

/// <summary>Finds where a variable lives, seen from the context whose rules use it.</summary>
public static class VariableOwners
{
    /// <summary>The context that holds the variable; null for a battle's variable once the character has left the battle.</summary>
    public static IVariableContext? OwnerOf(this VariableDefinition variable, object? context) => context switch
    {
        IGameContext game => game,
        IEternalPlayerContext player => player,
        IEternalGameEventTaskContext task when variable is GameEventVariableDefinition => task.Event,
        IEternalQuestTaskContext or IEternalGameEventContext or IEternalGameEventTaskContext =>
            variable is EternalPlayerVariableDefinition ? ContextOwners.PlayerOf(context) : (IVariableContext)context,
        _ => variable.IsGlobal ? ContextOwners.GameOf(context) : ContextOwners.CharacterOf(context),
    };

    /// <summary>The owner, synchronously. Starts loading a player's variables, but doesn't wait for a pending load.</summary>
    public static IVariableContext? LoadOwner(this VariableDefinition variable, object context)
    {
        var owner = variable.OwnerOf(context);
        if (owner is IEternalPlayerContext player && owner != context)
            player.LoadEternalVariables().RaiseOrForget();
        return owner;
    }

    /// <summary>The owner, after its variables have loaded when it is the persistent player.</summary>
    public static async ValueTask<IVariableContext?> LoadOwnerAsync(this VariableDefinition variable, object context)
    {
        var owner = variable.OwnerOf(context);
        if (owner is IEternalPlayerContext player && owner != context)
            await player.LoadEternalVariables();
        return owner;
    }

    public static IValue? ReadFor(this VariableDefinition variable, object context) => variable.LoadOwner(context)?.GetValue(variable);

    public static async ValueTask<IValue?> ReadForAsync(this VariableDefinition variable, object context) =>
        (await variable.LoadOwnerAsync(context))?.GetValue(variable);
}
