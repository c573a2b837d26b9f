/*
 * Base of the elements that are points on the map, as opposed to the paths between them.
 */
namespace OskelShared.Package.Model.PathroverMaps;

public abstract class MapNode : MapElement;
