/*
 * Gives the catalog update call a result type without fields.
 */
namespace OskelShared.Package.Core;

public class UpdateCatalogItemsResult : BaseJsonObject;
