/*
 * Spawns the enemy named by an EnemyObjective into the battle of the objective's owner, then
 * optionally stores a reference to it through SpawnedCharacterVariable. Objectives of another type
 * are logged and skipped.
 */
namespace OskelShared.Package.Rules;

/// <summary>Brings the enemy of an enemy objective into the battle.</summary>
public class SpawnEnemyObjectiveTrigger : Trigger, IFiredIn<ObjectiveContext>
{
    /// <summary>The variable that receives the enemy.</summary>
    [DynamicContext] public VariableDefinition? Variable;

    protected internal override void Fire<C>(C context)
    {
        using var trace = Tracelog.Current.StartNewContext("SpawnEnemyObjectiveTrigger");
        // One pattern tests both the context and the type of its objective, so a context that
        // isn't an ObjectiveContext also ends here.
        if (context is not ObjectiveContext { TheObjective: EnemyObjective objective } objectiveCtx)
        {
            Tracelog.Current.Log("Objective is not enemy objective. Nothing was spawned.");
            return;
        }
        Tracelog.Current.Log("Objective is an enemy objective.");
        // From here on the owner, its battle and the objective's Enemy must all exist; none of
        // them is checked.
        var owner = objectiveCtx.Owner!;
        var game = owner.GameContext!;
        var enemy = objective.Enemy!.CreateNewContext(game);
        game.AddCharacter(enemy);
        Tracelog.Current.Log("Spawned enemy character for objective.");
        // The owner is passed as holder, so a variable that isn't global is written to the
        // objective's owner, not to the spawned enemy.
        SpawnedCharacterVariable.Store(Variable, enemy, game, owner,
            "A reference to the newly spawned enemy character was stored in global variable {VariableDefinitionId}.",
            "A reference to the newly spawned enemy character was stored in character variable {VariableDefinitionId} of objective owner.");
    }
}
