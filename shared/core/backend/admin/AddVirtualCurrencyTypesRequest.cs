/*
 * Carries the currency definitions to add, several in one request.
 */
namespace OskelShared.Package.Core;

public class AddVirtualCurrencyTypesRequest : BaseJsonObject
{
    public List<VirtualCurrencyData>? VirtualCurrencies { get; set; }
}
