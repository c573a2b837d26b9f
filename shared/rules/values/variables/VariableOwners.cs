namespace OskelShared.Package.Rules;

/// <summary>Finds where a variable lives, seen from the context whose rules use it.</summary>
public static class VariableOwners
{
    /// <summary>The context that holds the variable; none for a battle's variable once the character has left the battle.</summary>
    public static IVariableContext? OwnerOf(this VariableDefinition variable, object? context) => context switch
    {
        IGameContext game => game,
        IEternalPlayerContext player => player,
        IEternalGameEventTaskContext task when variable is GameEventVariableDefinition => task.Event,
        IEternalQuestTaskContext or IEternalGameEventContext or IEternalGameEventTaskContext =>
            variable is EternalPlayerVariableDefinition ? ContextOwners.PlayerOf(context) : (IVariableContext)context,
        _ => variable.IsGlobal ? ContextOwners.GameOf(context) : ContextOwners.CharacterOf(context),
    };

    /// <summary>Reads the variable at once. Persistent variables that are still loading read as what the player holds now.</summary>
    public static IValue? ReadFor(this VariableDefinition variable, object context)
    {
        var owner = variable.OwnerOf(context);
        if (owner is IEternalPlayerContext player && owner != context)
            player.LoadEternalVariables().Forget();
        return owner?.GetValue(variable);
    }

    /// <summary>Reads the variable, after loading those of the persistent player when it is one of them.</summary>
    public static async ValueTask<IValue?> ReadForAsync(this VariableDefinition variable, object context)
    {
        var owner = variable.OwnerOf(context);
        if (owner is IEternalPlayerContext player && owner != context)
            await player.LoadEternalVariables();
        return owner?.GetValue(variable);
    }
}
