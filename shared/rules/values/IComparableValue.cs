namespace OskelShared.Package.Rules;

/// <summary>A value with an order among others of its sort. Against any other sort every answer is false.</summary>
public interface IComparableValue : IValue
{
    bool IsGreaterThanOrEqualTo(IComparableValue? other);
    bool IsLessThanOrEqualTo(IComparableValue? other);
    bool IsGreaterThan(IComparableValue? other);
    bool IsLessThan(IComparableValue? other);
}
