/*
 * Grants a quantity of an item. The base class produces an ItemRunReward once recipient, quantity
 * and item are all valid, and Grant then hands its item and quantity to the player. Item
 * resolution differs by path: the synchronous one uses AssetOf, the asynchronous one
 * AssetInPersistence.
 */
namespace OskelShared.Package.Rules;

public sealed class ItemReward : AssetReward<BaseItem>
{
    [DynamicContext, ItemValue] public IValue? Item = new ItemValue();

    protected override IValue? AssetValue => Item;
    protected override string What => "item(s)";
    protected override string Unresolved => "item is null";

    /// <summary>In a battle, a gear value is not accepted as an item.</summary>
    protected override BaseItem? AssetOf(IValue? provided) => (provided as ItemValue)?.TheValue;

    /// <summary>
    /// Used by the asynchronous methods, so the same configured value may resolve here and yet give
    /// null in ResolveItem.
    /// </summary>
    protected override BaseItem? AssetInPersistence(IValue? provided) => provided.AsItem();

    public BaseItem? ResolveItem<Tcontext>(Tcontext context) where Tcontext : class => Resolve(context);

    public FrameTask<BaseItem?> ResolveItemAsync<Tcontext>(Tcontext context) where Tcontext : class => ResolveAsync(context);

    /// <summary>
    /// The quantity is checked first: with quantity 0 the result is false, rewardItem is null and
    /// the item value isn't evaluated.
    /// </summary>
    public bool TryResolveItemAndQuantity<Tcontext>(
        Tcontext context, IEternalPlayerContext? eternalPlayerCtx, out int quantity, out BaseItem? rewardItem) where Tcontext : class =>
        TryResolve(context, eternalPlayerCtx, out quantity, out rewardItem);

    public FrameTask<(bool success, int quantity, BaseItem? rewardItem)> TryResolveItemAndQuantityAsync<Tcontext>(
        Tcontext context, IEternalPlayerContext? eternalPlayerCtx) where Tcontext : class => TryResolveAsync(context, eternalPlayerCtx);

    protected override RunReward CreateRecord(BaseItem asset) => new ItemRunReward { Item = asset };

    /// <summary>
    /// The cast and the non-null item rely on the record coming from CreateRecord, which runs after
    /// the item has been resolved.
    /// </summary>
    protected override async FrameTask<RunReward?> Grant(IEternalPlayerContext player, RunReward due, string matchId) =>
        await player.RewardItem(((ItemRunReward)due).Item!, due.Quantity, matchId);

    protected override void LogAsNotGranted(RunReward due) => Tracelog.Current.Log(
        "{Quantity} of item {ItemId} will not be rewarded because this is the local client simulation.",
        due.Quantity,
        ((ItemRunReward)due).ItemId);
}
