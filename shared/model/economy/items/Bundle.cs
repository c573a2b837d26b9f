/*
 * Describes a bundle by its items and currencies and turns it into a catalog item with a single
 * use. The conversion checks the contents, has the base class fill in the common fields and then
 * adds the bundle's part. Check in the base class runs this same conversion, so the exceptions
 * thrown here also serve as its messages.
 */
using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy;

/// <summary>An item that hands out its contents when it is granted or bought.</summary>
public class Bundle : BaseItem
{
    public List<BaseItem>? Items;
    public List<VirtualCurrencyQuantity>? VirtualCurrencies;

    [JsonIgnore] public override bool Consumable => true;

    [SuppressMessage("Usage", "CA2201", Justification = "Broken content is reported as ApplicationException throughout the model.")]
    public override CatalogItem ToAdminCatalogItem()
    {
        var items = Items ?? [];
        if (items.Contains(this))
            throw new ApplicationException("A bundle cannot contain itself as a bundled item.");

        var currencies = VirtualCurrencyQuantity.ToCodes(VirtualCurrencies);
        // Amounts of 0 are already dropped and items without an id don't count, so a bundle of
        // nothing else is refused.
        if (currencies.Count == 0 && !items.Any(item => !string.IsNullOrEmpty(item?.Id)))
            throw new ApplicationException("A bundle needs to have at least 1 item or currency in its contents.");

        var catalogItem = base.ToAdminCatalogItem();
        catalogItem.Consumable = new() { UsageCount = 1 };
        catalogItem.Bundle = new() { BundledItems = [.. items.Select(item => item.Id)], BundledVirtualCurrencies = currencies };
        return catalogItem;
    }
}
