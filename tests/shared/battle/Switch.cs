namespace OskelShared.Tests;

/// <summary>A condition whose result the test sets. Counts how often it is tested.</summary>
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
