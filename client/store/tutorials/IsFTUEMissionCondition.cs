/*
 * Gates a tutorial on the kind of the current mission area by a type test against
 * `FTUEMissionArea`, so when there is no current area `Is` gives false and `IsNot` gives true.
 */
using Trailvex.Client.Missions;

namespace Trailvex.Client.Store;

/// <summary>Tests whether the current mission area is a tutorial (FTUE) area.</summary>
public class IsFTUEMissionCondition : Tutorial.Condition
{
    public Actions Action;

    public override bool Evaluate() => Action switch
    {
        Actions.Is => MissionAreasController.Instance.CurrentMissionArea is FTUEMissionArea,
        Actions.IsNot => MissionAreasController.Instance.CurrentMissionArea is not FTUEMissionArea,
        var other => throw new NotImplementedException($"Action: {other} is not setup!"),
    };

    public enum Actions
    {
        Is = 0,
        IsNot = 1,
    }
}
