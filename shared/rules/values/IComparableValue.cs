namespace OskelShared.Package.Rules;

/// <summary>A value that is ordered among values of its kind. Every comparison with another kind is false.</summary>
public interface IComparableValue : IValue
{
    bool IsGreaterThanOrEqualTo(IComparableValue? other);
    bool IsLessThanOrEqualTo(IComparableValue? other);
    bool IsGreaterThan(IComparableValue? other);
    bool IsLessThan(IComparableValue? other);
}
