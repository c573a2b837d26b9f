/*
 * Triggers when an outro objective is completed or failed.
 */
namespace Trailvex.Client.Run;

public class OnOutroObjectiveEnded() : OutroObjectiveNode(ObjectiveMoment.Over)
{
    [Output, NotAuthored] public int MissionPoints;

    /// <summary>
    /// The cast requires the message to carry an IntValue.
    /// </summary>
    protected override object? ValueOf(NodePort port) => port.Name == nameof(MissionPoints)
        ? ((IntValue)lastUpdate!.MissionPointsValue!).Value
        : base.ValueOf(port);
}
