namespace OskelShared.Package.Model.Economy;

/// <summary>An item in the format of the backend's catalog.</summary>
public class CatalogItem
{
    public string? ItemId;
    public string? ItemClass;
    public string? DisplayName;
    public string? Description;
    public string? ItemImageUrl;
    public bool IsStackable;
    public bool IsTradable;
    public List<string>? Tags;

    /// <summary>Prices by currency code.</summary>
    public Dictionary<string, uint>? VirtualCurrencyPrices;

    public CatalogItemConsumableInfo? Consumable;
    public CatalogItemBundleInfo? Bundle;
    public CatalogItemContainerInfo? Container;
}
