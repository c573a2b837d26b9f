/*
 * Triggers when an enemy objective is completed or failed, and outputs how the fight ended.
 */
namespace Trailvex.Client.Run;

public class OnEnemyObjectiveEnded() : EnemyObjectiveNode(ObjectiveMoment.Over)
{
    [Output, NotAuthored] public bool Success;
    /// <summary>
    /// True for the state FailedTimeWindow alone; after another kind of failure both this and
    /// Success are false.
    /// </summary>
    [Output, NotAuthored] public bool TimedOut;

    /// <summary>Who hit the enemy last.</summary>
    [Output, NotAuthored] public string? LastBlow;
    /// <summary>
    /// Zero when the message carries no numeric value.
    /// </summary>
    [Output, NotAuthored] public float MissionPoints;
    [Output, NotAuthored] public bool EnemyExploded;

    protected override object? ValueOf(NodePort port) => port.Name switch
    {
        nameof(Success) => lastUpdate!.IsCompleted,
        nameof(TimedOut) => lastUpdate!.State == ObjectiveState.FailedTimeWindow,
        nameof(LastBlow) => lastUpdate!.LastInteractedCharacter.ToString(),
        nameof(MissionPoints) => lastUpdate!.MissionPoints(),
        nameof(EnemyExploded) => lastUpdate!.EnemyExploded(),
        _ => base.ValueOf(port),
    };
}
