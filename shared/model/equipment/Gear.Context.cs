namespace OskelShared.Package.Model.Economy.Equipment;

public partial class Gear
{
    /// <summary>Creates the battle context of this gear for a character.</summary>
    public GearContext CreateNewContext(ICharacterContext characterCtx, int gearLevel) => new()
    {
        TheGear = this,
        Owner = characterCtx,
        Level = Math.Max(1, gearLevel),
        Skills = [.. (Skills ?? []).Select(skill => skill.CreateNewContext(characterCtx))],
    };

    /// <summary>Creates the battle context for a player's own instance of this gear.</summary>
    public GearContext CreateNewContext(ICharacterContext characterCtx, InventoryItemInstance? gearInstance)
    {
        var gearCtx = CreateNewContext(characterCtx, gearInstance?.GetGearLevelOrOne() ?? 1);
        gearCtx.InventoryItemInstance = gearInstance;
        return gearCtx;
    }
}
