/*
 * Lists the item ids and the currency amounts, by code, of a bundle in the catalog.
 */
namespace OskelShared.Package.Model.Economy;

public class CatalogItemBundleInfo
{
    public List<string?>? BundledItems;
    public Dictionary<string, uint>? BundledVirtualCurrencies;
}
