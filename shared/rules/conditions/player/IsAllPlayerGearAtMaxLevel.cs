namespace OskelShared.Package.Rules;

/// <summary>Whether nothing is left to upgrade: a gear with n levels in its table tops out at level n + 1.</summary>
public sealed class IsAllPlayerGearAtMaxLevel : Condition, ITestedInPlayersLife
{
    protected internal override bool Test<C>(C context, int decisionId) =>
        ContextOwners.PlayerOf(context).InventoryAtHand() is { } inventory && IsAtMaxLevel(inventory);

    protected internal override async FrameTask<bool> TestAsync<C>(C context, int decisionId) =>
        IsAtMaxLevel(await ContextOwners.PlayerOf(context)!.GetInventory());

    private static bool IsAtMaxLevel(IPlayerInventory inventory) =>
        inventory.GetItemInstances<Gear>().TrueForAll(gear => gear.GetGearLevelOrOne() > ((Gear)gear.Item!).GearLevels.Count);
}
