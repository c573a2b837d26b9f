using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy;

/// <summary>Anything a player can own, as the catalog knows it.</summary>
public abstract class BaseItem : GameData, IGameDataAssetReferenceCached, IAuthoredCheck
{
    [JsonIgnore] public SpriteAssetReference? ImageReference;

    /// <summary>The icon set that puts the item's icon inside text.</summary>
    [JsonIgnore] public RichTextSpriteAssetReference? SpriteAssetReference;

    public string? DisplayName;

    /// <summary>The catalog class: the full name of the asset's own class.</summary>
    public string? Class;

    public string? Description;

    /// <summary>Tags of the catalog, which have nothing to do with those of the content.</summary>
    public List<string> Tags = [];

    public string? ImageUri;

    /// <summary>Whether everything a player has of it is one instance with a count.</summary>
    public bool Stackable;

    public bool Tradeable;
    public bool IsBuyableWithVirtualCurrency;
    public VirtualCurrency? VirtualCurrency;
    public uint VirtualCurrencyPrice = 1;

    /// <summary>How many one player may buy; 0 is no limit.</summary>
    public ushort StockLimit;

    /// <summary>Purchases are counted under this version, so raising it gives every player the full stock again.</summary>
    public uint StockResetVersion;

    /// <summary>The section of the store.</summary>
    public string? StoreCategoryName;

    [JsonIgnore] public string? StoreItemHeaderText;

    protected BaseItem() => Class = GetType().FullName;

    [JsonIgnore] public virtual bool HasImageSprite => true;
    [JsonIgnore] public virtual bool HasSmallImageSprite => false;

    /// <summary>Whether its instances are used up.</summary>
    [JsonIgnore] public virtual bool Consumable => false;

    [JsonIgnore] public bool HasStockLimit => IsBuyable && StockLimit != 0;
    [JsonIgnore] public bool IsBuyable => IsBuyableWithVirtualCurrency;

    public void IncrementStockResetVersion() => StockResetVersion++;

    public virtual IEnumerable<string> Check()
    {
        if (IsBuyable && VirtualCurrency == null)
            return ["An item that can be bought needs the currency of its price."];

        try
        {
            ToAdminCatalogItem();
            return [];
        }
        catch (ApplicationException unfit)
        {
            return [unfit.Message];
        }
    }

    /// <exception cref="ApplicationException">The item is invalid for the catalog; the message says why.</exception>
    [SuppressMessage("Usage", "CA2201", Justification = "Broken content is reported as ApplicationException throughout the model.")]
    public virtual CatalogItem ToAdminCatalogItem()
    {
        if (string.IsNullOrEmpty(Id))
            throw new ApplicationException("Item ID cannot be null or empty.");

        return new CatalogItem
        {
            ItemId = Id,
            ItemClass = Class,
            DisplayName = DisplayName,
            Description = Description,
            ItemImageUrl = ImageUri,
            IsStackable = Stackable,
            IsTradable = Tradeable,
            Tags = Tags,
            VirtualCurrencyPrices = IsBuyableWithVirtualCurrency ? new() { [VirtualCurrency!.CurrencyCode!] = VirtualCurrencyPrice } : null,
        };
    }

    public virtual Dictionary<string, string> GetCustomData() => new() { ["StockLimit"] = StockLimit.ToString() };

    public virtual FrameTask ReleaseCached() =>
        FrameTask.WhenAll(ImageReference?.ReleaseCached() ?? default, SpriteAssetReference?.ReleaseCached() ?? default);
}
