using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

/// <summary>Reads what a message about an objective may carry or not.</summary>
internal static class ObjectiveValues
{
    public static float MissionPoints(this BaseObjectiveDetail detail) => detail.MissionPointsValue is INumericValue points ? points.AsFloat() : 0;

    public static bool EnemyExploded(this BaseObjectiveDetail detail) => detail.EnemyExplodedValue is BooleanValue { Value: true };
}
