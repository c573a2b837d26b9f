/*
 * Common base of map nodes, paths and milestones, which lets ISingleplayerMapContext find each by
 * id.
 */
namespace OskelShared.Package.Simulation;

public interface IMapElementContext
{
    ISingleplayerMapContext? MapContext { get; }
    string ElementId { get; }
    bool Cleared { get; }
    FrameTask UseItemAsync(InventoryItemInstance itemInstance);
    void UpdateLastSeenState();
}
