namespace OskelShared.Package.Model.Economy.Equipment;

/// <summary>A piece of gear as a character brings it along.</summary>
public class GearWithLevel
{
    public Gear? Gear;
    [DynamicContext, NumericValue] public IValue? Level = new IntValue(1);
}
