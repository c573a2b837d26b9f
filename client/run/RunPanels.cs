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

/// <summary>The panels of location, indoor mode and speed warnings.</summary>
[Panels]
public static class RunPanels
{
    [Panel<IndoorModePVC, IndoorModePV>(StackName.Main)]
    public const string IndoorMode = "panels/IndoorMode";

    [Panel<PermissionsRequestLocationPVC, PermissionsRequestLocationPV>(StackName.Critical)]
    public const string PermissionsRequestLocation = "panels/PermissionsRequestLocation";

    [Panel<UnnaturalSpeedPVC, PanelView>(StackName.Critical)]
    public const string UnnaturalSpeed = "panels/UnnaturalSpeed";

    [Panel<UnnaturalSpeedSlowPVC, UnnaturalSpeedSlowPV>(StackName.Critical)]
    public const string UnnaturalSpeedSlow = "panels/UnnaturalSpeedSlow";
}
