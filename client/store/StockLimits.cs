namespace Trailvex.Client.Store;

/// <summary>Stock queries on a player's purchase history, which maps the id of each limited item to its record.</summary>
public static class StockLimits
{
    extension(Dictionary<string, StockLimitDetails>? history)
    {
        /// <summary>Purchases under another <see cref="BaseItem.StockResetVersion"/> don't count.</summary>
        public int PurchasesOf(BaseItem item) =>
            history?.GetValueOrDefault(item.Id!) is { } record && record.version == item.StockResetVersion ? record.amount : 0;

        /// <summary>How many more the player may buy. Only meaningful for an item with a stock limit.</summary>
        public int RemainingStockOf(BaseItem item) => Math.Max(item.StockLimit - history.PurchasesOf(item), 0);
    }
}
