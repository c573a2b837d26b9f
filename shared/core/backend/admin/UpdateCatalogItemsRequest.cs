/*
 * Sends catalog items together with the catalog version they belong to.
 */
namespace OskelShared.Package.Core;

public class UpdateCatalogItemsRequest : BaseJsonObject
{
    public string? CatalogVersion { get; set; }
    public List<CatalogItem>? Catalog { get; set; }
}
