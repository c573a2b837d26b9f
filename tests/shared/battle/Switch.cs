namespace OskelShared.Tests;

/// <summary>A condition that is turned by hand.</summary>
public class Switch(bool on = true) : Condition, ITestedEverywhere
{
    public bool On = on;
    public int Tests;

    protected internal override bool Test<C>(C context, int decisionId)
    {
        Tests++;
        return On;
    }
}
