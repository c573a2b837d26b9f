/*
 * Returns the currency definitions as a list that can be null.
 */
namespace OskelShared.Package.Core;

public class ListVirtualCurrencyTypesResult : BaseJsonObject
{
    public List<VirtualCurrencyData>? VirtualCurrencies { get; set; }
}
