/*
 * Holds the shared first half of triggers that change a player's inventory. Fire and FireAsync
 * both resolve the item, then the quantity, and hand them with the context's player to
 * ChangeInventoryAsync, which a subclass implements. They differ in waiting: FireAsync awaits the
 * values and the change.
 */
namespace OskelShared.Package.Rules;

/// <summary>Changes how many of an item the context's player owns.</summary>
public abstract class PlayerItemTrigger : Trigger,
    IFiredIn<IEternalPlayerContext>, IFiredIn<IEternalGameEventContext>, IFiredIn<IEternalGameEventTaskContext>
{
    [DynamicContext, ItemValue, GearValue] public IValue? ItemType;
    [DynamicContext, NumericValue] public IValue? Quantity = new IntValue(1);

    /// <summary>Starts the change and doesn't wait for the inventory.</summary>
    protected internal override void Fire<C>(C context)
    {
        // The quantity is evaluated only when there is an item, and a result of 0 or -2 changes
        // nothing, so ChangeInventoryAsync receives at least 1 from here.
        if (ResolveItemType(context) is { } item && ResolveQuantity(context) is > 0 and var quantity)
            ChangeInventoryAsync(ContextOwners.PlayerOf(context), item, quantity).RaiseOrForget();
    }

    protected internal override async FrameTask FireAsync<C>(C context)
    {
        if (await ResolveItemTypeAsync(context) is { } item && await ResolveQuantityAsync(context) is > 0 and var quantity)
            await ChangeInventoryAsync(ContextOwners.PlayerOf(context), item, quantity);
    }

    public BaseItem? ResolveItemType<C>(C context) where C : class => ItemOf(ItemType.ProvideIn(context));

    public async FrameTask<BaseItem?> ResolveItemTypeAsync<C>(C context) where C : class => ItemOf(await ItemType.ProvideInAsync(context));

    public int ResolveQuantity<C>(C context) where C : class => Quantity.ProvideIn(context).AsIntOrZero();

    public async FrameTask<int> ResolveQuantityAsync<C>(C context) where C : class => (await Quantity.ProvideInAsync(context)).AsIntOrZero();

    /// <summary>An inventory failure is traced, not thrown.</summary>
    protected abstract FrameTask ChangeInventoryAsync(IEternalPlayerContext? player, BaseItem item, int quantity);

    /// <summary>
    /// Gear is accepted beside plain items because both yield a BaseItem; null or another kind of
    /// value gives null, and then firing changes nothing.
    /// </summary>
    private static BaseItem? ItemOf(IValue? provided) => provided switch
    {
        ItemValue item => item.TheValue,
        GearValue gear => gear.TheValue,
        _ => null,
    };
}
