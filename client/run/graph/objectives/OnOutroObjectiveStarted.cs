/*
 * Triggers on messages that show an outro objective in progress, and outputs its sounds besides
 * the totals of OutroObjectiveNode.
 */
namespace Trailvex.Client.Run;

public class OnOutroObjectiveStarted() : OutroObjectiveNode(ObjectiveMoment.Running)
{
    [Output, NotAuthored] public SoundEvent? Start;
    [Output, NotAuthored] public SoundState? State;
    /// <summary>
    /// Zero when the message carries no numeric value.
    /// </summary>
    [Output, NotAuthored] public float MissionPoints;

    protected override object? ValueOf(NodePort port) => port.Name switch
    {
        nameof(Start) => lastUpdate!.OutroObjective!.Start,
        nameof(State) => lastUpdate!.OutroObjective!.State,
        nameof(MissionPoints) => lastUpdate!.MissionPoints(),
        _ => base.ValueOf(port),
    };
}
