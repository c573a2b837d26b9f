/*
 * Adds no members; ISingleplayerMapContext exposes one as its RootNode.
 */
namespace OskelShared.Package.Simulation;

public interface IMapSpawnNodeContext : IMapNodeContext;
