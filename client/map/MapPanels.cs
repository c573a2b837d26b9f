using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

/// <summary>The panels of the map.</summary>
[Panels]
public static class MapPanels
{
    [Panel<PulseInfoModalPVC, PulseInfoModalPV>(StackName.Main)]
    public const string PulseInfo = "panels/PulseInfo";
}
