/*
 * Uses an item on a stronghold: an item that does not apply to this kind of node is ignored,
 * otherwise its trigger fires and the use is queued.
 */
namespace OskelShared.Package.Model.PathroverMaps;

public class MapStrongholdObstaclePlatformNodeDetail : MapObstaclePlatformNodeDetail, IMapStrongholdNodeContext
{
    public override async FrameTask UseItemAsync(InventoryItemInstance itemInstance)
    {
        if (itemInstance.Item is not Item item || !item.ItemUsability.AppliesToContextType<IMapStrongholdNodeContext>())
            return;

        if (item.SingleplayerMapStrongholdNodeUseItemTrigger is { } trigger)
            await trigger.FireAsync(this);
        // Comes after the awaited trigger, so a trigger that throws leaves nothing queued.
        if (ActionQueue is { } queue)
            await queue.EnqueueUseItem(ElementId, itemInstance.InstanceId!, flush: false);
    }
}
