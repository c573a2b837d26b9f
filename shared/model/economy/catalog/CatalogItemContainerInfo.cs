/*
 * Lists the contents of a catalog container and the id of its key item, if any.
 */
namespace OskelShared.Package.Model.Economy;

public class CatalogItemContainerInfo
{
    public List<string?>? ItemContents;
    public string? KeyItemId;
    public Dictionary<string, uint>? VirtualCurrencyContents;
}
