namespace OskelShared.Package.Model.Economy.Equipment;

public partial class Gear
{
    /// <summary>This gear in the hands of a character.</summary>
    public GearContext CreateNewContext(ICharacterContext characterCtx, int gearLevel) => new()
    {
        TheGear = this,
        Owner = characterCtx,
        Level = Math.Max(1, gearLevel),
        Skills = [.. (Skills ?? []).Select(skill => skill.CreateNewContext(characterCtx))],
    };

    /// <summary>A player's own piece of this gear, in use.</summary>
    public GearContext CreateNewContext(ICharacterContext characterCtx, InventoryItemInstance? gearInstance)
    {
        var gearCtx = CreateNewContext(characterCtx, gearInstance?.GetGearLevelOrOne() ?? 1);
        gearCtx.InventoryItemInstance = gearInstance;
        return gearCtx;
    }
}
