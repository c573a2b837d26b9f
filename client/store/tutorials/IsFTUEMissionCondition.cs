using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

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
