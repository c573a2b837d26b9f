/*
 * Holds how many uses a catalog item has; null leaves the number unset.
 */
namespace OskelShared.Package.Model.Economy;

public class CatalogItemConsumableInfo
{
    public uint? UsageCount;
}
