/*
 * Gives strongholds a type of their own, with the data of any obstacle.
 */
namespace OskelShared.Package.Model.PathroverMaps;

public class MapNode_Platform_Obstacle_Stronghold : MapNode_Platform_Obstacle;
