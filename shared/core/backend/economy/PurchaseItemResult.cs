/*
 * Returns the purchased items as instances, in a list because there can be several.
 */
namespace OskelShared.Package.Core;

public class PurchaseItemResult : BaseJsonObject
{
    public List<ItemInstance>? Items { get; set; }
}
