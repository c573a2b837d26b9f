using Trailvex.Client.Store;
using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

/// <summary>Explains how a player moves on the map.</summary>
[Template("ui/MapBasicTutorial")]
public class MapBasicTutorialPV : TapTutorialPanel, ILayout<MapBasicTutorialPV>
{
    public static Element Layout(MapBasicTutorialPV v) => v.Pages(
        StackName.Main,
        new("map/pin", "Run to move", "This pin is you. Every mile of a mission moves it along the road, past gifts and chests."),
        new("map/barricade-crates", "Pulses open the road", "The Raiders build in your way. Missions give you pulses to clear it. Each map lasts a week.")
    ).With(out MapTutorialHelper _);
}
