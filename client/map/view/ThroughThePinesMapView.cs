/*
 * Ties one map's view to its template and lays it out from its plan.
 */
namespace Trailvex.Client.Map;

[Template("ui/maps/ThroughThePines")]
public class ThroughThePinesMapView : PathroverMapView, ILayout<ThroughThePinesMapView>
{
    public static Element Layout(ThroughThePinesMapView v) => MapViewLayout.Build(v, "map-plans/ThroughThePines");
}
