/*
 * Sells one unit of an item for virtual currency. Run checks the client's offer against the
 * content, lets CountPurchase apply the stock limit, charges the price and then grants the item.
 */
namespace Trailvex.Server;

internal sealed class PurchaseItem() : PlayerFunction<PurchaseItemRequest, PurchaseItemResult>("PurchaseItem")
{
    public override async FrameTask<PurchaseItemResult> Run(Call call, PurchaseItemRequest request)
    {
        var item = call.World.Content.Get<BaseItem>(request.ItemId);
        // Currency and price must equal those in the content, so a client showing an outdated
        // price is refused instead of being charged another amount.
        if (item is not { IsBuyable: true, VirtualCurrency: { } currency }
            || request.VirtualCurrency != currency.CurrencyCode
            || request.Price != item.VirtualCurrencyPrice)
            throw new Refusal(PlayFabErrorCode.InvalidParams, "This item is not for sale at this price.");
        CountPurchase(call, item);
        // A price of 50 is granted as -50. This throws when the balance is too low, so it has to
        // come before the item is granted.
        await call.Player.Inventory.GrantCurrency(currency, -(int)item.VirtualCurrencyPrice);
        var granted = await call.Player.Inventory.GrantItem(item, null, 1);
        return new() { Items = granted.ConvertAll(GetUserInventory.ToItemInstance) };
    }

    /// <summary>Enforces the stock limit. The client's own count is only for display.</summary>
    private static void CountPurchase(Call call, BaseItem item)
    {
        if (!item.HasStockLimit)
            return;
        // Counting and reading are one statement. The stock version is part of the key, so a new
        // version starts again at 1.
        var count = call.Sql.Count(
            """
            INSERT INTO purchases (player, item, stock_version, count) VALUES ($1, $2, $3, 1)
            ON CONFLICT (player, item, stock_version) DO UPDATE SET count = count + 1 RETURNING count
            """,
            call.Player.TitlePlayerId, item.Id, item.StockResetVersion);
        // The count includes this purchase: with a limit of 3, the third purchase returns 3 and
        // passes, the fourth returns 4 and is refused.
        if (count > item.StockLimit)
            throw new Refusal(PlayFabErrorCode.ItemSoldOut, "This item is sold out.");
    }
}
