/*
 * Stands for a missing result that can still be read as a number, text or game data, so arithmetic
 * such as MathValue's can carry on with it. CompareToZero decides its order and, except for text,
 * its equality.
 */
namespace OskelShared.Package.Rules;

/// <summary>No value. Zero as a number, empty as text, no content.</summary>
public sealed class NullValue : ConcreteValue<NullValue>, INumericValue, IGameDataValue
{
    public static NullValue Instance { get; } = new();

    public override string DescribeValue => "(null)";
    public GameData? AsGameData() => null;
    public string AsString() => "";
    public int AsInt() => 0;
    public float AsFloat() => 0;
    public double AsDouble() => 0;

    /// <summary>
    /// A C# null or an unordered kind makes the comparison null, which is not 0, so the answer is
    /// false.
    /// </summary>
    public override bool IsEqualTo(IValue? other) => other is StringValue text ? text.Value == "" : CompareToZero(other) == 0;

    /// <summary>
    /// The signs are turned round because CompareToZero puts the other side first: for an IntValue
    /// of 5 it gives 1, so null is the lesser. A null result fails all four tests. NaN is kept out
    /// because CompareTo would sort it below 0.
    /// </summary>
    public bool IsGreaterThanOrEqualTo(IComparableValue? other) => CompareToZero(other) <= 0;
    public bool IsLessThanOrEqualTo(IComparableValue? other) => CompareToZero(other) >= 0;
    public bool IsGreaterThan(IComparableValue? other) => CompareToZero(other) < 0;
    public bool IsLessThan(IComparableValue? other) => CompareToZero(other) > 0;

    /// <summary>Null compares as zero with plain numbers, and is unordered against other kinds.</summary>
    private static int? CompareToZero(IValue? other) => other switch
    {
        NullValue => 0,
        IntValue number => number.Value.CompareTo(0),
        FloatValue { Value: not float.NaN } number => number.Value.CompareTo(0),
        DoubleValue { Value: not double.NaN } number => number.Value.CompareTo(0),
        _ => null,
    };
}
