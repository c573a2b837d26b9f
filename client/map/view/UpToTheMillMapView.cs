/*
 * Supplies this map's template and plan; its behaviour is inherited from PathroverMapView.
 */
namespace Trailvex.Client.Map;

[Template("ui/maps/UpToTheMill")]
public class UpToTheMillMapView : PathroverMapView, ILayout<UpToTheMillMapView>
{
    public static Element Layout(UpToTheMillMapView v) => MapViewLayout.Build(v, "map-plans/UpToTheMill");
}
