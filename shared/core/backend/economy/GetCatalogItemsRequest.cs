/*
 * Asks for the catalog items of the version named by CatalogVersion.
 */
namespace OskelShared.Package.Core;

public class GetCatalogItemsRequest : BaseJsonObject
{
    public string? CatalogVersion { get; set; }
}
