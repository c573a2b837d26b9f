/*
 * Base of the platforms, which paths lead to and from. Incoming paths are held as ids and outgoing
 * ones as objects, and the check compares both with the map's elements.
 */
namespace OskelShared.Package.Model.PathroverMaps;

public abstract class MapNode_Platform : MapNode
{
    /// <summary>The ids of the incoming paths.</summary>
    public List<string> ConnectionsTo = [];

    /// <summary>The outgoing paths.</summary>
    public List<PlatformConnection> ConnectionsFrom = [];

    /// <summary>
    /// For an outgoing path a known id is not enough: if a different element stands under that id,
    /// the path is reported as missing.
    /// </summary>
    internal override IEnumerable<string> Check(PathroverMap map) =>
    [
        .. ConnectionsTo.Where(id => map.elementsDict.GetValueOrDefault(id) is not PlatformConnection)
            .Select(id => $"No path {id} arrives here."),
        .. ConnectionsFrom.Where(path => map.elementsDict.GetValueOrDefault(path.ElementId) != path)
            .Select(path => $"The path {path.ElementId} is missing from the map's elements."),
    ];
}
