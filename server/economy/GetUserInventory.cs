/*
 * Lists the player's item instances and currency balances in the form clients expect. PurchaseItem
 * uses the same conversion, so a bought item looks the same there as in the full inventory.
 */
namespace Trailvex.Server;

internal sealed class GetUserInventory() : PlayerFunction<GetUserInventoryRequest, GetUserInventoryResult>("GetUserInventory")
{
    public override FrameTask<GetUserInventoryResult> Run(Call call, GetUserInventoryRequest request) => FrameTask<GetUserInventoryResult>.FromResult(new()
    {
        Inventory = [.. call.Player.Inventory.All.Select(ToItemInstance)],
        VirtualCurrency = call.Player.Inventory.GetAllCurrencies().ToDictionary(money => money.Key.CurrencyCode!, money => money.Value),
    });

    /// <summary>
    /// Empty data becomes a null CustomData, and an instance whose Item is null keeps its ids but
    /// has no display name.
    /// </summary>
    public static ItemInstance ToItemInstance(InventoryItemInstance instance) => new()
    {
        ItemId = instance.ItemId,
        ItemInstanceId = instance.InstanceId,
        DisplayName = instance.Item?.DisplayName,
        RemainingUses = instance.Quantity,
        CustomData = instance.Data.Count > 0 ? instance.Data : null,
    };
}
