namespace OskelShared.Package.Rules;

/// <summary>Whether the player owns all gear except the default pieces.</summary>
public sealed class IsAllGearUnlockedByPlayer : Condition, ITestedInPlayersLife
{
    public string DescribeValue => "IsAllGearUnlockedByPlayer(ThisPlayer)";

    /// <summary>A player whose inventory is still loading owns nothing.</summary>
    protected internal override bool Test<C>(C context, int decisionId) => IsUnlocked(ContextOwners.PlayerOf(context).InventoryAtHand());

    protected internal override async FrameTask<bool> TestAsync<C>(C context, int decisionId) =>
        IsUnlocked(await ContextOwners.PlayerOf(context)!.GetInventory());

    private static bool IsUnlocked(IPlayerInventory? inventory)
    {
        HashSet<BaseItem?> owned = [.. inventory?.GetItemInstances<Gear>().Select(gear => gear.Item) ?? []];
        return SharedGameDataControllerProvider.Instance.GetAllOfType<Gear>().TrueForAll(gear => gear.IsDefault || owned.Contains(gear));
    }
}
