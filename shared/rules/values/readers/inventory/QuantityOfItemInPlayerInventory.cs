/*
 * Resolves ItemValue to an item and totals the quantity over the player's instances of it, so an
 * item held in several instances gives one sum. Provide needs the inventory to be at hand already,
 * and ProvideAsync awaits it. NullValue means that the item or the inventory could not be had,
 * which is different from a count.
 */
namespace OskelShared.Package.Rules;

/// <summary>How many of an item the player has.</summary>
[VantleDropdownPath("This Character/Inventory", "Quantity Of Item Owned By Player")]
public sealed class QuantityOfItemInPlayerInventory : ComputedValue,
    INumberIn<IEternalPlayerContext>,
    INumberIn<IEternalGameEventContext>,
    INumberIn<IEternalGameEventTaskContext>,
    INumberIn<IMapBarricadeNodeContext>,
    INumberIn<IMapStrongholdNodeContext>
{
    [DynamicContext, ItemValue] public IValue? ItemValue;

    public override string DescribeValue => $"QuantityOfItem({ItemValue?.DescribeValue})";

    protected internal override IValue Provide<C>(C context) =>
        ItemValue.ProvideIn(context).AsItem() is { } item && ContextOwners.PlayerOf(context).InventoryAtHand() is { } inventory
            ? QuantityOf(item, inventory)
            : NullValue.Instance;

    /// <summary>
    /// The inventory is requested only after an item has been resolved.
    /// </summary>
    protected internal override async ValueTask<IValue?> ProvideAsync<C>(C context) =>
        (await ItemValue.ProvideInAsync(context)).AsItem() is { } item && ContextOwners.PlayerOf(context) is { } player
            ? QuantityOf(item, await player.GetInventory())
            : NullValue.Instance;

    private static IntValue QuantityOf(BaseItem item, IPlayerInventory inventory) => new(inventory.GetItemInstances(item).GetTotalQuantity());
}
