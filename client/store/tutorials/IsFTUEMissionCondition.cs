using Trailvex.Client.Missions;

namespace Trailvex.Client.Store;

/// <summary>Asks whether the next run is one of a new player's first ones.</summary>
public class IsFTUEMissionCondition : Tutorial.Condition
{
    public Actions Action;

    public override bool Evaluate() => MissionAreasController.Instance.CurrentMissionArea is FTUEMissionArea == (Action == Actions.Is);

    public enum Actions
    {
        Is = 0,
        IsNot = 1,
    }
}
