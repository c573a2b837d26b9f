/*
 * Lists currencies to remove as full VirtualCurrencyData records, not bare codes.
 */
namespace OskelShared.Package.Core;

public class RemoveVirtualCurrencyTypesRequest : BaseJsonObject
{
    public List<VirtualCurrencyData>? VirtualCurrencies { get; set; }
}
