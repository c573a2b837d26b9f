/*
 * Checks whether the player's inventory holds at least one instance of Item. Test uses the
 * inventory at hand, TestAsync waits for it, and both decide through Owns.
 */
namespace OskelShared.Package.Rules;

public sealed class PlayerOwnsItemCondition : Condition,
    ITestedIn<IEternalPlayerContext>, ITestedIn<IEternalGameEventContext>, ITestedIn<IEternalGameEventTaskContext>
{
    public BaseItem? Item;

    /// <summary>The result when the inventory is unavailable.</summary>
    public bool ConditionShouldPassIfFailureToCheckIfPlayerOwnsItem;

    protected internal override bool Test<C>(C context, int decisionId) => Owns(ContextOwners.PlayerOf(context).InventoryAtHand());

    protected internal override async FrameTask<bool> TestAsync<C>(C context, int decisionId) =>
        Owns(await ContextOwners.PlayerOf(context)!.GetInventory());

    /// <summary>
    /// Ownership of NFT gear can't be judged until the custodial NFT inventory has loaded, so it
    /// gets the configured fallback; other items are looked up as soon as there is an inventory.
    /// </summary>
    private bool Owns(IPlayerInventory? inventory) => inventory == null || (!inventory.CustodialNftInventoryLoaded && Item is Gear { IsNft: true })
        ? ConditionShouldPassIfFailureToCheckIfPlayerOwnsItem
        : inventory.GetItemInstances(Item!).Count > 0;
}
