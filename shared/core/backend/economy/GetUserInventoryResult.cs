/*
 * Returns owned items and currency balances together, so one call can refresh both.
 */
namespace OskelShared.Package.Core;

public class GetUserInventoryResult : BaseJsonObject
{
    public List<ItemInstance>? Inventory { get; set; }

    /// <summary>Amounts by currency code.</summary>
    public Dictionary<string, int>? VirtualCurrency { get; set; }
}
