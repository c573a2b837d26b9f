/*
 * Resolves ItemType to an item, asks the player's inventory for the instances of it and wraps the
 * first in an InventoryItemInstanceValue. Provide makes do with the inventory that TakeInventory
 * yields, while ProvideAsync waits for it. NullValue stands for several outcomes: no item, no
 * inventory to search, or no matching instance.
 */
namespace OskelShared.Package.Rules;

/// <summary>The first instance of an item that the player has.</summary>
[VantleDropdownPath("This Character/Inventory", "First Item Instance (if any) For Item Type")]
public sealed class GetFirstInventoryItemInstanceForItemType : ComputedValue,
    IProvidedIn<IEternalGameEventContext, InventoryItemInstanceValue>,
    IProvidedIn<IEternalGameEventContext, NullValue>,
    IProvidedIn<IEternalGameEventTaskContext, InventoryItemInstanceValue>,
    IProvidedIn<IEternalGameEventTaskContext, NullValue>
{
    [DynamicContext, ItemValue, GearValue] public IValue? ItemType = new ItemValue();

    public GetFirstInventoryItemInstanceForItemType() { }
    public GetFirstInventoryItemInstanceForItemType(IValue? itemType) => ItemType = itemType;

    public override string DescribeValue => $"FirstItemInstance({ItemType?.DescribeValue ?? "<undefined>"})";

    protected internal override IValue Provide<C>(C context) =>
        ItemType.ProvideIn(context).AsItem() is { } item && ContextOwners.PlayerOf(context).TakeInventory() is { } inventory
            ? FirstOf(item, inventory)
            : NullValue.Instance;

    /// <summary>
    /// The item is resolved first, so the inventory is fetched only when there is something to look
    /// for.
    /// </summary>
    protected internal override async ValueTask<IValue?> ProvideAsync<C>(C context) =>
        (await ItemType.ProvideInAsync(context)).AsItem() is { } item && ContextOwners.PlayerOf(context) is { } player
            ? FirstOf(item, await player.GetInventory())
            : NullValue.Instance;

    /// <summary>
    /// First means first in the order that GetItemInstances returns; nothing is sorted here.
    /// </summary>
    private static IValue FirstOf(BaseItem item, IPlayerInventory inventory) =>
        inventory.GetItemInstances(item).FirstOrDefault() is { } instance ? new InventoryItemInstanceValue(instance) : NullValue.Instance;
}
