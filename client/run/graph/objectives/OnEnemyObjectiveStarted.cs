/*
 * Triggers while an enemy objective is announced, before it is in progress, and outputs the
 * enemy's starting values.
 */
namespace Trailvex.Client.Run;

public class OnEnemyObjectiveStarted() : EnemyObjectiveNode(ObjectiveMoment.Announced)
{
    /// <summary>
    /// Null when the objective has no Enemy; the other two ports come from the message itself.
    /// </summary>
    [Output, NotAuthored] public SoundState? EnemySpecialState;
    [Output, NotAuthored] public float StartingHealth;
    [Output, NotAuthored] public int EnemyGearLevel;

    protected override object? ValueOf(NodePort port) => port.Name switch
    {
        nameof(EnemySpecialState) => lastUpdate!.EnemyObjective!.Enemy?.EnemySpecialState,
        nameof(StartingHealth) => lastUpdate!.StartingHealth,
        nameof(EnemyGearLevel) => lastUpdate!.EnemyGearLevel,
        _ => base.ValueOf(port),
    };
}
