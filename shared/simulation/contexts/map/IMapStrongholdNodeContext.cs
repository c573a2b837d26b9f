/*
 * Adds no members to a destructible obstacle, so only the type differs.
 */
namespace OskelShared.Package.Simulation;

public interface IMapStrongholdNodeContext : IMapDestructibleObstacleNodeContext;
