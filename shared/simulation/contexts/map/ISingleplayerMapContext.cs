/*
 * Ties a map's definition, time span, player and root node together and finds its elements by id.
 */
namespace OskelShared.Package.Simulation;

/// <summary>The map that a player is travelling on.</summary>
public interface ISingleplayerMapContext
{
    string InstanceId { get; }
    string TheMapId { get; }
    PathroverMap? TheMap { get; }
    DateTimeOffset StartTime { get; }
    DateTimeOffset EndTime { get; }
    IMapPlayerContext? Player { get; }
    IMapSpawnNodeContext? RootNode { get; }
    IMapElementContext? GetMapElement(string id);
    /// <summary>
    /// The class constraint makes the result a nullable reference, so it can be null.
    /// </summary>
    Telement? GetMapElement<Telement>(string id) where Telement : class, IMapElementContext;
}
