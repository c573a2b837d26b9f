/*
 * Returns the catalog as a list that can be null.
 */
namespace OskelShared.Package.Core;

public class GetCatalogItemsResult : BaseJsonObject
{
    public List<CatalogItem>? Catalog { get; set; }
}
