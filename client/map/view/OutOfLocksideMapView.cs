/*
 * Builds its view from a single plan, which MapViewLayout loads by id.
 */
namespace Trailvex.Client.Map;

[Template("ui/maps/OutOfLockside")]
public class OutOfLocksideMapView : PathroverMapView, ILayout<OutOfLocksideMapView>
{
    public static Element Layout(OutOfLocksideMapView v) => MapViewLayout.Build(v, "map-plans/OutOfLockside");
}
