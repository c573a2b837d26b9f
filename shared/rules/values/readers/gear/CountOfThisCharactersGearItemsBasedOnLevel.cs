/*
 * Counts the Gear instances in the player's inventory whose level stands in the chosen relation to
 * a comparison value evaluated in the same context. Provide works with whatever inventory
 * TakeInventory yields and gives NullValue without one, while ProvideAsync awaits the inventory
 * and needs only a player. Both end in Count, so the test is the same either way.
 */
namespace OskelShared.Package.Rules;

/// <summary>How many pieces of the player's gear pass a test of their level.</summary>
[VantleDropdownPath("This Character/Inventory", "Count Of Gear Items Based On Level")]
public sealed class CountOfThisCharactersGearItemsBasedOnLevel : ComputedValue, IProvidedInPersistence<IntValue>
{
    public ConditionComparison Comparison;

    /// <summary>A non-numeric value counts as level 0.</summary>
    [DynamicContext, NumericValue] public IValue? GearLevelComparedTo;

    public CountOfThisCharactersGearItemsBasedOnLevel() { }

    public CountOfThisCharactersGearItemsBasedOnLevel(ConditionComparison comparison, IValue? gearLevelComparedTo)
    {
        Comparison = comparison;
        GearLevelComparedTo = gearLevelComparedTo;
    }

    public override string DescribeValue => $"CountThisPlayersGear(where GearLevel {Comparison} \"{GearLevelComparedTo?.DescribeValue}\")";

    protected internal override IValue Provide<C>(C context) => ContextOwners.PlayerOf(context).TakeInventory() is { } inventory
        ? Count(inventory, GearLevelComparedTo.ProvideIn(context))
        : NullValue.Instance;

    protected internal override async ValueTask<IValue?> ProvideAsync<C>(C context) => ContextOwners.PlayerOf(context) is { } player
        ? Count(await player.GetInventory(), await GearLevelComparedTo.ProvideInAsync(context))
        : NullValue.Instance;

    private IntValue Count(IPlayerInventory inventory, IValue? comparedTo)
    {
        var level = comparedTo.AsIntOrZero();
        // A Comparison outside the enum's defined members counts as NotEqualTo: with level 5, gear
        // of levels 3, 5 and 7 then gives 2.
        var comparison = Enum.IsDefined(Comparison) ? Comparison : ConditionComparison.NotEqualTo;
        return new(inventory.GetItemInstances<Gear>().Count(gear => comparison.Holds(gear.GetGearLevelOrOne(), level)));
    }
}
