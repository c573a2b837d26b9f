/*
 * Lays out the two pages on pulses, which ShowMapTutorialsIfNeeded pushes only when the basic
 * tutorial has been seen and the inventory holds a pulse.
 */
using Trailvex.Client.Store;
using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

/// <summary>Explains what a player does with the first pulse.</summary>
[Template("ui/MapPulsesTutorial")]
public class MapPulsesTutorialPV : TapTutorialPanel, ILayout<MapPulsesTutorialPV>
{
    /// <summary>
    /// The helper keeps awaitingTutorial set while the panel is open, so the map stays hidden until
    /// the player is done.
    /// </summary>
    public static Element Layout(MapPulsesTutorialPV v) => v.Pages(
        StackName.Main,
        new("road-dawn", "You have a pulse", "Stand at a barricade, then throw. Tap it to begin: its number says how many pulses it takes.",
            TutorialPage.Figure("map/barricade-crates", 280, 50, 110),
            TutorialPage.Figure("tokens/pulse", 150, -130, 30)),
        new("road-night", "Clear it, then run", "Your pin waits at an obstacle or a chest until you have dealt with it. The stronghold ends the map.",
            TutorialPage.Figure("map/stronghold", 340, 40, 90),
            TutorialPage.Figure("map/pin", 150, -120, 20))
    ).With(out MapTutorialHelper _);
}
