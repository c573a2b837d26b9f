/*
 * Holds when the stored flag matches the configured one; a path without a value reads as false, so
 * IsFalse holds there.
 */
namespace Trailvex.Client.Datastore;

public class BoolCondition : DataStoreCondition
{
    public ComparisonValue comparisonValue;

    public enum ComparisonValue
    {
        IsFalse = 0,
        IsTrue = 1,
    }

    public override bool Evaluate() => base.Evaluate() == (comparisonValue == ComparisonValue.IsTrue);
}
