/*
 * Grants a resolved item through the player's inventory, in a static method that can be called
 * without a trigger instance.
 */
namespace OskelShared.Package.Rules;

public class GrantItemToPlayerTrigger : PlayerItemTrigger
{
    protected override FrameTask ChangeInventoryAsync(IEternalPlayerContext? player, BaseItem item, int quantity) =>
        GetInventoryAndGrantItemAsync(player, item, quantity);

    public static async FrameTask GetInventoryAndGrantItemAsync(IEternalPlayerContext? playerContext, BaseItem item, int quantity)
    {
        try
        {
            // The lookup is inside the try as well, so its exceptions are logged instead of
            // reaching the awaiting caller.
            var inventory = await playerContext!.GetInventory();
            await inventory.GrantItem(item, nameof(GrantItemToPlayerTrigger), quantity);
        }
        catch (Exception error)
        {
            Tracelog.Current.Log("An error occurred while attempting to grant item to player: {Message}", error.Message);
        }
    }
}
