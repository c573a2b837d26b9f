/*
 * Gives barricades a type of their own, with the data of any obstacle.
 */
namespace OskelShared.Package.Model.PathroverMaps;

public class MapNode_Platform_Obstacle_Barricade : MapNode_Platform_Obstacle;
