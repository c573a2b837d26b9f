/*
 * Base of the states of a player's map nodes, the counterpart of MapNode.
 */
namespace OskelShared.Package.Model.PathroverMaps;

public abstract class MapNodeDetail : MapElementDetail;
