namespace Trailvex.Client.Store;

/// <summary>A player's purchases of one item with limited stock.</summary>
/// <param name="amount">The purchases since the stock was last reset.</param>
/// <param name="version">The item's <see cref="BaseItem.StockResetVersion"/> of the last counted purchase.</param>
public class StockLimitDetails(ushort amount, uint version)
{
    public ushort amount = amount;
    public uint version = version;
}
