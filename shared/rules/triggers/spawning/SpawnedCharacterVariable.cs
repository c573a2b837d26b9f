namespace OskelShared.Package.Rules;

/// <summary>Stores a newly spawned character in a variable.</summary>
internal static class SpawnedCharacterVariable
{
    /// <summary>A global variable is kept by the battle, any other by the character that the trigger was fired for.</summary>
    public static void Store(
        VariableDefinition? variable, ICharacterContext spawned, IGameContext game, ICharacterContext? holder, string globalLine, string characterLine)
    {
        if (variable is null)
            return;
        var global = holder is null || variable.IsGlobal;
        IVariableContext store = global ? game : holder!;
        store.SetValue(variable, new CharacterContextValue(spawned));
        Tracelog.Current.Log(global ? globalLine : characterLine, variable.Id);
    }
}
