/*
 * Holds the state of a milestone and its distance along its path. It reaches the map only through
 * PathDetail; without one, MapContext is null and the milestone counts as off the player's path.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.PathroverMaps;

public class MapMilestoneNodeDetail : MapNodeDetail, IMapPathMilestoneContext
{
    public PlatformConnectionDetail? PathDetail { get; set; }

    [JsonConverter(typeof(DistanceValueJsonConverter))]
    public DistanceValue DistanceOnPath { get; set; }

    [JsonIgnore] public override ISingleplayerMapContext? MapContext => PathDetail?.MapContext;
    [JsonIgnore] public virtual IMapPathConnectorContext? PathContext => PathDetail;
}
