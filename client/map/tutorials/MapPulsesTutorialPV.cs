using Trailvex.Client.Store;
using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

/// <summary>Explains what a player does with the first pulse.</summary>
[Template("ui/MapPulsesTutorial")]
public class MapPulsesTutorialPV : TapTutorialPanel, ILayout<MapPulsesTutorialPV>
{
    public static Element Layout(MapPulsesTutorialPV v) => v.Pages(
        StackName.Main,
        new("tokens/pulse", "You have a pulse", "Stand at a barricade, then throw. Tap it to begin: its number says how many pulses it takes."),
        new("map/stronghold", "Clear it, then run", "Your pin waits at an obstacle or a chest until you have dealt with it. The stronghold ends the map.")
    ).With(out MapTutorialHelper _);
}
