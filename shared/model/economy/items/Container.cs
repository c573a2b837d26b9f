/*
 * Describes a container by its contents and an optional key, and turns it into a catalog item with
 * a single use. Contents are checked before the base class fills in the common fields, and the
 * container's part is added last. Check in the base class reports the exceptions thrown here as
 * messages.
 */
using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy;

/// <summary>An item that is opened for its contents, some with a key.</summary>
public class Container : BaseItem
{
    public List<BaseItem>? Items;
    public List<VirtualCurrencyQuantity>? VirtualCurrencies;
    /// <summary>
    /// Null for a container without a key; the catalog item then has no key id.
    /// </summary>
    public BaseItem? UnlockKey;

    [JsonIgnore] public override bool Consumable => true;

    [SuppressMessage("Usage", "CA2201", Justification = "Broken content is reported as ApplicationException throughout the model.")]
    public override CatalogItem ToAdminCatalogItem()
    {
        if (Items is not { Count: > 0 } && VirtualCurrencies is not { Count: > 0 })
            throw new ApplicationException("A container needs to have at least 1 item or currency in its contents.");

        var items = Items ?? [];
        if (items.Contains(this))
            throw new ApplicationException("A container cannot contain itself as a contained item.");

        // Drops amounts of 0 after the check above has counted the entries, so the result can be
        // empty; it is then passed on as null.
        var currencies = VirtualCurrencyQuantity.ToCodes(VirtualCurrencies);
        var catalogItem = base.ToAdminCatalogItem();
        catalogItem.Consumable = new() { UsageCount = 1 };
        catalogItem.Container = new()
        {
            ItemContents = [.. items.Select(item => item.Id)],
            KeyItemId = UnlockKey?.Id,
            VirtualCurrencyContents = currencies.Count > 0 ? currencies : null,
        };
        return catalogItem;
    }
}
