/*
 * Lets an inventory item act on a barricade. An item that does not apply to barricades is ignored
 * without an error; for others the trigger runs first and the last-seen update is queued after it.
 */
namespace OskelShared.Package.Model.PathroverMaps;

public class MapBarricadeObstaclePlatformNodeDetail : MapObstaclePlatformNodeDetail, IMapBarricadeNodeContext
{
    public override async FrameTask UseItemAsync(InventoryItemInstance itemInstance)
    {
        if (itemInstance.Item is not Item item || !item.ItemUsability.AppliesToContextType<IMapBarricadeNodeContext>())
            return;

        // An item without a trigger changes nothing here but still reaches the queue step below.
        if (item.SingleplayerMapBarricadeNodeUseItemTrigger is { } trigger)
            await trigger.FireAsync(this);
        if (ActionQueue is { } queue)
            await queue.EnqueueUpdateLastSeenState(ElementId, flush: false);
    }
}
