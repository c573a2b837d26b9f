/*
 * Links a node to its incoming and outgoing paths; ChosenPath holds one path, or null.
 */
namespace OskelShared.Package.Simulation;

public interface IMapNodeContext : IMapElementContext
{
    List<IMapPathConnectorContext> PathsFromNode { get; }
    List<IMapPathConnectorContext> PathsToNode { get; }
    IMapPathConnectorContext? ChosenPath { get; }
    void SetChosenPathFromNode(IMapPathConnectorContext path);
}
