/*
 * Takes the maximum over the levels of the player's owned gear or, only when the context has no
 * player, over the gear its character wears. ProvideAsync awaits the inventory, while Provide uses
 * the one at hand. Both sources end in Highest, which decides what having no gear means.
 */
namespace OskelShared.Package.Rules;

/// <summary>The highest level among all gear that the player owns, or that the character wears.</summary>
[VantleDropdownPath("Gear", "Get Highest Level Of Gear Owned By This Character")]
public sealed class ThisCharactersMaximumGearLevel : ComputedValue,
    IProvidedIn<ISkillEffectContext, INumericValue>,
    IProvidedIn<SkillContext, INumericValue>,
    IProvidedIn<ICharacterContext, INumericValue>,
    IProvidedInPersistence<INumericValue>
{
    public override string DescribeValue => "Max([Level Of All Gear For This Character])";

    /// <summary>1 while the player's inventory is still loading.</summary>
    protected internal override IValue Provide<C>(C context)
    {
        if (ContextOwners.PlayerOf(context) is not { } player)
            return HighestWorn(context);

        return player.InventoryAtHand() is { } inventory ? HighestOwned(inventory) : new IntValue(1);
    }

    protected internal override async ValueTask<IValue?> ProvideAsync<C>(C context) =>
        ContextOwners.PlayerOf(context) is { } player ? HighestOwned(await player.GetInventory()) : HighestWorn(context);

    private static IValue HighestWorn(object context) => Highest((ContextOwners.CharacterOf(context)?.Equipment ?? []).Select(gear => gear.Level));

    private static IValue HighestOwned(IPlayerInventory inventory) =>
        Highest(inventory.GetItemInstances<Gear>().Select(gear => gear.GetGearLevelOrOne()));

    /// <summary>
    /// DefaultIfEmpty supplies a 0 so that Max does not throw on an empty sequence, and the test
    /// for at least 1 turns that 0 into NullValue. Levels 3, 7 and 5 give 7.
    /// </summary>
    private static IValue Highest(IEnumerable<int> levels) =>
        levels.DefaultIfEmpty().Max() is var highest and >= 1 ? new IntValue(highest) : NullValue.Instance;
}
