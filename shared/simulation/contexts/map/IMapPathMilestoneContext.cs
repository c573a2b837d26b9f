/*
 * A map element that leads back to its path, which may be null.
 */
namespace OskelShared.Package.Simulation;

public interface IMapPathMilestoneContext : IMapElementContext
{
    IMapPathConnectorContext? PathContext { get; }
}
