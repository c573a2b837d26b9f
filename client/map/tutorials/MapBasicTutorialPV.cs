/*
 * Lays out two tutorial pages and adds the MapTutorialHelper that ties the panel to
 * PathroverMapMainView.
 */
using Trailvex.Client.Store;
using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

/// <summary>Explains how a player moves on the map.</summary>
[Template("ui/MapBasicTutorial")]
public class MapBasicTutorialPV : TapTutorialPanel, ILayout<MapBasicTutorialPV>
{
    /// <summary>
    /// ShowTutorial looks for the helper after its push; without one it would stop waiting at once
    /// and bring the map back under the open panel.
    /// </summary>
    public static Element Layout(MapBasicTutorialPV v) => v.Pages(
        StackName.Main,
        new("road-day", "Run to move", "This pin is you. Every mile of a mission moves it along the road, past gifts and chests.",
            TutorialPage.Figure("map/chest", 120, 130, 200),
            TutorialPage.Figure("map/pin", 240, -30, 30)),
        new("road-day", "Pulses open the road", "The Raiders build in your way. Missions give you pulses to clear it. A map lasts about a week.",
            TutorialPage.Figure("map/barricade-crates", 340, 0, 10))
    ).With(out MapTutorialHelper _);
}
