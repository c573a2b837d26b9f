namespace Trailvex.Client.Store;

/// <summary>Reads a player's purchase history, which holds a record for each limited item by its id.</summary>
public static class StockLimits
{
    extension(Dictionary<string, StockLimitDetails>? history)
    {
        /// <summary>Purchases under another <see cref="BaseItem.StockResetVersion"/> don't count.</summary>
        public int PurchasesOf(BaseItem item) =>
            history?.GetValueOrDefault(item.Id!) is { } record && record.version == item.StockResetVersion ? record.amount : 0;

        /// <summary>For an item with a stock limit.</summary>
        public int RemainingStockOf(BaseItem item) => Math.Max(item.StockLimit - history.PurchasesOf(item), 0);
    }
}
