/*
 * Adds no members to an obstacle node; barricades and strongholds derive from it.
 */
namespace OskelShared.Package.Simulation;

public interface IMapDestructibleObstacleNodeContext : IMapObstacleNodeContext;
