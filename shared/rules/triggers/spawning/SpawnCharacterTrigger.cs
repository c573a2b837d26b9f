/*
 * Creates a context for an authored character, adds it to the battle of the firing context, and
 * then lets SpawnedCharacterVariable keep a reference to it if a variable is set.
 */
namespace OskelShared.Package.Rules;

/// <summary>Brings a character into the battle.</summary>
public class SpawnCharacterTrigger : Trigger, IFiredInBattle
{
    public Character? CharacterToSpawn;

    /// <summary>The variable that receives the new character.</summary>
    [DynamicContext] public VariableDefinition? Variable;

    protected internal override void Fire<C>(C context)
    {
        using var trace = Tracelog.Current.StartNewContext("SpawnCharacterTrigger");
        var game = ContextOwners.GameOf(context)!;
        // The spawn runs as an argument, so the character is already in the battle when Store
        // begins, and it is spawned even if Variable is null. When the battle itself fires this,
        // CharacterOf finds no holder and Store writes to the battle, whatever the variable's
        // scope.
        SpawnedCharacterVariable.Store(Variable, SpawnCharacterAndAddToGameContext(game), game, ContextOwners.CharacterOf(context),
            "Stored a reference to the spawned character in the global variable {VariableDefinitionId}",
            "Stored a reference to the spawned character in the character variable {VariableDefinitionId} of the current character.");
    }

    private ICharacterContext SpawnCharacterAndAddToGameContext(IGameContext gameCtx)
    {
        Tracelog.Current.Log("A new character instance will be spawned into the game.");
        var character = CharacterToSpawn!.CreateNewContext(gameCtx);
        gameCtx.AddCharacter(character);
        Tracelog.Current.Log("Spawned new character instance into the game.");
        return character;
    }
}
