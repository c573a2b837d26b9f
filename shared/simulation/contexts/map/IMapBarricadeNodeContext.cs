/*
 * Adds no members, so only its type tells a barricade apart.
 */
namespace OskelShared.Package.Simulation;

public interface IMapBarricadeNodeContext : IMapDestructibleObstacleNodeContext;
