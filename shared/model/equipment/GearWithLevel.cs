namespace OskelShared.Package.Model.Economy.Equipment;

/// <summary>A piece of gear and the level at which a character carries it.</summary>
public class GearWithLevel
{
    public Gear? Gear;
    [DynamicContext, NumericValue] public IValue? Level = new IntValue(1);
}
