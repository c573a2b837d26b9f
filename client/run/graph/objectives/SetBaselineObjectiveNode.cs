/*
 * Connects nodes for baseline objectives to the controller's event and splits the objective's time
 * window into the parts before, during and after the measurement.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

/// <summary>Outputs the times of the baseline pace measurement, in seconds.</summary>
public abstract class SetBaselineObjectiveNode(ObjectiveMoment moment) : ObjectiveNode<SetBaselineObjectiveDetail>(moment)
{
    [Output, NotAuthored] public float CalculationStartsAt;
    [Output, NotAuthored] public float TotalCalibrationTime;
    /// <summary>
    /// What is left of the window after the measurement: a window of 300 s that starts measuring at
    /// 60 s for 120 s leaves 300 - 60 - 120 = 120.
    /// </summary>
    [Output, NotAuthored] public double PostCalibrationTime;

    protected override ref DistinctSubscriberActionEvent<SetBaselineObjectiveDetail> Updates => ref DownstreamController.Instance.SetBaselineObjectiveUpdate;

    /// <summary>
    /// The cast requires the message's BaseObjective to be a SetBaselineObjective.
    /// </summary>
    private SetBaselineObjective Objective => (SetBaselineObjective)lastUpdate!.BaseObjective!;

    protected override object? ValueOf(NodePort port) => port.Name switch
    {
        nameof(CalculationStartsAt) => Objective.CalculationStartsAt,
        nameof(TotalCalibrationTime) => Objective.CalculationTimeWindow,
        nameof(PostCalibrationTime) => Objective.TimeWindow.TotalSeconds - Objective.CalculationStartsAt - Objective.CalculationTimeWindow,
        _ => base.ValueOf(port),
    };
}
