/*
 * Takes a quantity of an item from a player's inventory, instance by instance, until enough is
 * gone or the instances run out. An exception is logged and not passed on, so the caller isn't
 * told, and nothing here gives back what was already taken.
 */
namespace OskelShared.Package.Rules;

public class ConsumeItemFromPlayerTrigger : PlayerItemTrigger
{
    protected override FrameTask ChangeInventoryAsync(IEternalPlayerContext? player, BaseItem item, int quantity) =>
        GetInventoryAndConsumeItemFromPlayerAsync(player, item, quantity);

    /// <summary>Consumes from the instances in order, up to what the player owns.</summary>
    public static async FrameTask GetInventoryAndConsumeItemFromPlayerAsync(IEternalPlayerContext? playerContext, BaseItem item, int quantity)
    {
        try
        {
            var inventory = await playerContext!.GetInventory();
            // Loops over a copy, as consuming or revoking may change the collection behind it.
            foreach (var instance in inventory.GetItemInstances(item).ToList())
            {
                if (quantity <= 0)
                    return;
                if (instance.Quantity is { } available)
                {
                    // Taking 5 from instances of 3 and 4 removes 3, then 2.
                    var removed = Math.Min(available, quantity);
                    await inventory.ConsumeItem(instance, removed);
                    quantity -= removed;
                }
                else
                {
                    // An instance without a quantity counts as one unit.
                    await inventory.RevokeItem(instance);
                    quantity--;
                }
            }
        }
        catch (Exception error)
        {
            Tracelog.Current.Log("An error occurred while attempting to remove item from player: {Message}", error.Message);
        }
    }
}
