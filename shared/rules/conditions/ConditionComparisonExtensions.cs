using System.Numerics;

namespace OskelShared.Package.Rules;

public static class ConditionComparisonExtensions
{
    private static readonly string[] explanations =
    [
        .. from comparison in Enum.GetValues<ConditionComparison>()
           from result in new[] { false, true }
           select $"([First Value] {comparison} [Second Value]) == {result}",
    ];

    /// <summary>Compares two numbers. An undefined comparison counts as <see cref="ConditionComparison.GreaterThanOrEqual"/>.</summary>
    public static bool Holds<T>(this ConditionComparison comparison, T first, T second) where T : INumber<T> => comparison switch
    {
        ConditionComparison.EqualTo => first == second,
        ConditionComparison.NotEqualTo => first != second,
        ConditionComparison.LessThan => first < second,
        ConditionComparison.LessThanOrEqual => first <= second,
        ConditionComparison.GreaterThan => first > second,
        _ => first >= second,
    };

    /// <summary>
    /// Compares two provided values and traces the result under the decision. Unordered values are neither less nor greater. A null first value
    /// counts as <see cref="NullValue"/>, and an undefined comparison as <see cref="ConditionComparison.LessThan"/>.
    /// </summary>
    public static bool Holds(this ConditionComparison comparison, IValue? first, IValue? second, int decisionId)
    {
        first ??= NullValue.Instance;
        if (!Enum.IsDefined(comparison))
            comparison = ConditionComparison.LessThan;
        var result = comparison switch
        {
            ConditionComparison.EqualTo => first.IsEqualTo(second),
            ConditionComparison.NotEqualTo => first.IsNotEqualTo(second),
            _ => first is IComparableValue left && second is IComparableValue right && HoldsInOrder(comparison, left, right),
        };
        Tracelog.Current.AddDecisionExplanation(decisionId, explanations[(int)comparison * 2 + (result ? 1 : 0)]);
        return result;
    }

    private static bool HoldsInOrder(ConditionComparison comparison, IComparableValue first, IComparableValue second) => comparison switch
    {
        ConditionComparison.LessThanOrEqual => first.IsLessThanOrEqualTo(second),
        ConditionComparison.GreaterThanOrEqual => first.IsGreaterThanOrEqualTo(second),
        ConditionComparison.GreaterThan => first.IsGreaterThan(second),
        _ => first.IsLessThan(second),
    };
}
