using System.Numerics;

namespace Trailvex.Client.Datastore;

/// <summary>Compares the stored number, on the left, with an authored one; a missing number is 0.</summary>
public abstract class NumberCondition<T> : DataStoreCondition where T : struct, INumber<T>
{
    public ComparisonType comparisonType;
    public T comparisonValue;

    public enum ComparisonType
    {
        EqualTo = 0,
        NotEqualTo = 1,
        GreaterThan = 2,
        GreaterThanOrEqualTo = 3,
        LessThan = 4,
        LessThanOrEqualTo = 5,
    }

    public override bool Evaluate() => NumberComparison.Compare(DataStore.Get<T>(path), (int)comparisonType, comparisonValue)
        ?? throw new ArgumentOutOfRangeException(nameof(comparisonType), comparisonType, null);
}
