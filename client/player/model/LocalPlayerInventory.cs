/*
 * Answers inventory queries from what PlayerController has cached, without starting a request. The
 * item queries filter OwnedItems; single instances and currency amounts are looked up by the
 * controller. The writing methods log the call and return a result that fits an unchanged
 * inventory, so calling code continues without an exception.
 */
using Trailvex.Client.Host;

namespace Trailvex.Client.Player;

/// <summary>The cached inventory, as the rules engine reads it. Only the backend changes an inventory, so writes do nothing.</summary>
public class LocalPlayerInventory : GameController<LocalPlayerInventory>, IPlayerInventory
{
    private static readonly ILog log = LogManager.GetLogger(nameof(LocalPlayerInventory));

    /// <summary>
    /// One item can have several instances, so this returns a list, which is empty if the player
    /// has none. The list is new, and changing it doesn't change the cache.
    /// </summary>
    public List<InventoryItemInstance> GetItemInstances(BaseItem item) => [.. OwnedItems.Where(instance => instance.Item == item)];

    /// <summary>
    /// Matches types derived from T as well, so asking for BaseItem gives each instance that has an
    /// item.
    /// </summary>
    public List<InventoryItemInstance> GetItemInstances<T>() where T : BaseItem => [.. OwnedItems.Where(instance => instance.Item is T)];

    public InventoryItemInstance? GetItemInstance(string itemInstanceId) => PlayerController.Instance.GetItemInstanceFromInstanceId(itemInstanceId);

    public int GetCurrencyAmount(VirtualCurrency currency) => PlayerController.Instance.GetCurrencyAmount(currency);

    /// <summary>Every currency of the game, also those that the player has none of.</summary>
    public Dictionary<VirtualCurrency, int> GetAllCurrencies() =>
        GameDataController.Instance.GetAllOfType<VirtualCurrency>().ToDictionary(currency => currency, GetCurrencyAmount);

    /// <summary>
    /// The empty list tells the caller that no instance was created. The reason is neither used nor
    /// logged.
    /// </summary>
    public FrameTask<List<InventoryItemInstance>> GrantItem(BaseItem? item, string? reason, int quantity)
    {
        log.Info($"A call was made to {nameof(GrantItem)} to grant {quantity} of item {item?.Name}. "
            + "This will be a no-op since the client is not allowed to grant items. Returning an empty list.");
        return FrameTask<List<InventoryItemInstance>>.FromResult([]);
    }

    /// <summary>
    /// The task is already completed and the instance stays in the cache, so later queries still
    /// return it.
    /// </summary>
    public FrameTask RevokeItem(InventoryItemInstance itemInstance)
    {
        log.Info(
            "A call was made to RevokeItem to revoke an item instance from the player. This will be a no-op since the client is not allowed to revoke items.");
        return FrameTask.CompletedTask;
    }

    /// <summary>
    /// The quantity isn't checked or subtracted, so the instance keeps its count even after a
    /// successful return.
    /// </summary>
    public FrameTask ConsumeItem(InventoryItemInstance itemInstance, int quantity)
    {
        log.Info(
            "A call was made to ConsumeItem to consume an item instance from the player. "
            + "This will be a no-op since the client is not allowed to consume items.");
        return FrameTask.CompletedTask;
    }

    /// <summary>
    /// Null means that no instance was updated; the key values are dropped.
    /// </summary>
    public FrameTask<InventoryItemInstance?> UpdateItemInstanceData(string itemInstanceId, Dictionary<string, string?> keyValues)
    {
        log.Info("A call was made to UpdateItemInstanceData to update item instance data. "
            + "This will be a no-op since the client is not allowed to modify inventory item instance details.");
        return FrameTask<InventoryItemInstance?>.FromResult(null);
    }

    /// <summary>
    /// Returns the balance as it is, not the sum. With 50 owned, granting 20 gives 50, so the
    /// result mustn't be taken as proof of a grant.
    /// </summary>
    public FrameTask<int> GrantCurrency(VirtualCurrency currency, int amount)
    {
        log.Info($"A call was made to {nameof(GrantCurrency)} to grant {amount} of currency {currency?.Name}. "
            + "This will be a no-op since the client is not allowed to grant currency. Returning the player's current currency quantity instead.");
        return FrameTask<int>.FromResult(PlayerController.Instance.GetCurrencyAmount(currency));
    }

    /// <summary>
    /// Before the inventory is loaded this is empty, so the item queries can't tell "not loaded"
    /// from "owns nothing".
    /// </summary>
    private static InventoryItemInstance[] OwnedItems => PlayerController.Instance.InventoryItemInstances ?? [];
}
