/*
 * Looks only at the first piece of equipment and gives its rarity; having no character or no gear
 * gives 0 and not NullValue.
 */
namespace OskelShared.Package.Rules;

[VantleDropdownPath("This Character", "Rarity Of Currently Equipped Gear")]
public sealed class ThisCharactersEquippedGearRarity : ComputedValue, INumberIn<SkillContext>, INumberIn<ICharacterContext>
{
    public static ThisCharactersEquippedGearRarity Instance { get; } = new();

    public override string DescribeValue => "Equipped Gear Rarity (This Character)";

    protected internal override IValue Provide<C>(C context) =>
        new IntValue(ContextOwners.CharacterOf(context)?.Equipment.FirstOrDefault()?.InventoryItemInstance.GetItemRarityOrZero() ?? 0);
}
