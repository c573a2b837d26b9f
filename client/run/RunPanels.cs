using Trailvex.Client.UI;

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
