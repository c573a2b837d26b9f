/*
 * Marks a platform as a spawn node, which the map's root must be when it is read through
 * ISingleplayerMapContext.
 */
namespace OskelShared.Package.Model.PathroverMaps;

public class MapSpawnPlatformNodeDetail : MapPlatformNodeDetail, IMapSpawnNodeContext;
