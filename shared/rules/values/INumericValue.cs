namespace OskelShared.Package.Rules;

[ConcreteValueType]
public interface INumericValue : IComparableValue, ITextValue
{
    int AsInt();
    long AsLong() => AsInt();
    float AsFloat();
    double AsDouble();
}

/// <summary>Marks a computed number, which may evaluate to any of the four numeric literals.</summary>
public interface INumericValue<T> :
    IValue<T, INumericValue>, IValue<T, IntValue>, IValue<T, FloatValue>, IValue<T, DoubleValue>, IValue<T, TimeSpanValue>;
