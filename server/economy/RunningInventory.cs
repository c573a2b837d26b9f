/*
 * Gives match code the usual inventory interface on top of a RunningPlayer. Reads go to the
 * inventory in player.Known, while each change is passed as a function that runs on the owner's
 * inventory, with Ask where a result comes back and Tell where none does.
 */
namespace Trailvex.Server;

/// <summary>A match's view of a player's inventory: reads use the last saved state, and changes are queued.</summary>
internal sealed class RunningInventory(RunningPlayer player) : IPlayerInventory
{
    /// <summary>
    /// Looked up on each read, so a replaced player.Known takes effect at once; a copy kept in a
    /// field would go stale.
    /// </summary>
    private ServerInventory Known => player.Known.Inventory;

    public List<InventoryItemInstance> GetItemInstances(BaseItem item) => Known.GetItemInstances(item);
    public List<InventoryItemInstance> GetItemInstances<Titem>() where Titem : BaseItem => Known.GetItemInstances<Titem>();
    public InventoryItemInstance? GetItemInstance(string itemInstanceId) => Known.GetItemInstance(itemInstanceId);
    public int GetCurrencyAmount(VirtualCurrency currency) => Known.GetCurrencyAmount(currency);
    public Dictionary<VirtualCurrency, int> GetAllCurrencies() => Known.GetAllCurrencies();

    /// <summary>
    /// The returned instances come from the owner's inventory, so reads here may not find them
    /// until Known has caught up.
    /// </summary>
    public FrameTask<List<InventoryItemInstance>> GrantItem(BaseItem item, string? reason, int quantity) =>
        player.Ask(owner => owner.Inventory.GrantItem(item, reason, quantity));
    public FrameTask RevokeItem(InventoryItemInstance itemInstance) => player.Tell(owner => owner.Inventory.RevokeItem(itemInstance));
    public FrameTask ConsumeItem(InventoryItemInstance itemInstance, int quantity) => player.Tell(owner => owner.Inventory.ConsumeItem(itemInstance, quantity));
    public FrameTask<InventoryItemInstance?> UpdateItemInstanceData(string itemInstanceId, Dictionary<string, string?> keyValues) =>
        player.Ask(owner => owner.Inventory.UpdateItemInstanceData(itemInstanceId, keyValues));
    /// <summary>
    /// The balance is checked when the change runs on the owner, so an earlier GetCurrencyAmount
    /// here does not guarantee that a negative amount will be accepted.
    /// </summary>
    public FrameTask<int> GrantCurrency(VirtualCurrency currency, int amount) => player.Ask(owner => owner.Inventory.GrantCurrency(currency, amount));
}
