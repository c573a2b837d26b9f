/*
 * Computes one arithmetic operation over two operands that are themselves values, so expressions
 * can be nested. Provide and ProvideAsync read the operands in the given context and pass them to
 * Calculate, which picks the kind of the result from the kinds of the operands. Step, Remainder,
 * CombineDates, CombineIntegers and Combine then do the arithmetic for their kinds. Nothing is
 * cached, so each request reads the operands again.
 */
using System.Numerics;
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>
/// Arithmetic over two values. The result is a date when either operand is one, else a double, a float,
/// a duration or a whole number, in this order.
/// </summary>
[VantleDropdownPath("Math")]
public sealed class MathValue : ComputedValue, INumberEverywhere
{
    /// <summary>
    /// Leaves out Set because Calculate throws for it.
    /// </summary>
    public static readonly IReadOnlyList<ValueOperation> AllowedMathOperations =
        [.. Enum.GetValues<ValueOperation>().Where(operation => operation != ValueOperation.Set)];

    [DynamicContext, NumericValue] public IValue? LeftOperand;
    public ValueOperation Operation;
    [DynamicContext, NumericValue] public IValue? RightOperand;

    public MathValue() { }

    /// <summary>
    /// Drops a right operand that the operation would not use. Assigning Operation later does not
    /// repeat this.
    /// </summary>
    [JsonConstructor]
    public MathValue(IValue? leftOperand, ValueOperation operation, IValue? rightOperand)
    {
        LeftOperand = leftOperand;
        Operation = operation;
        RightOperand = HasOneOperand(operation) ? null : rightOperand;
    }

    public override string DescribeValue => Operation switch
    {
        ValueOperation.IncrementBy1 => $"{Describe(LeftOperand)}  +  1",
        ValueOperation.DecrementBy1 => $"{Describe(LeftOperand)}  -  1",
        ValueOperation.Add => $"{Describe(LeftOperand)}  +  {Describe(RightOperand)}",
        ValueOperation.Subtract => $"{Describe(LeftOperand)}  -  {Describe(RightOperand)}",
        ValueOperation.Multiply => $"{Describe(LeftOperand)}  *  {Describe(RightOperand)}",
        ValueOperation.Divide => $"{Describe(LeftOperand)}  /  {Describe(RightOperand)}",
        ValueOperation.Modulus => $"{Describe(LeftOperand)}  %  {Describe(RightOperand)}",
        ValueOperation.Min => $"Min({Describe(LeftOperand)},  {Describe(RightOperand)})",
        ValueOperation.Max => $"Max({Describe(LeftOperand)},  {Describe(RightOperand)})",
        _ => $"{Describe(LeftOperand)}  ^  {Describe(RightOperand)}",
    };

    /// <summary>Increment and decrement ignore the right operand.</summary>
    internal static bool HasOneOperand(ValueOperation operation) => operation is ValueOperation.IncrementBy1 or ValueOperation.DecrementBy1;

    protected internal override IValue Provide<C>(C context)
    {
        // The operands of a skill effect are read in its skill context, so this switch must come
        // before they are touched.
        if (context is ISkillEffectContext effect)
            return Provide(effect.SkillCtx);

        // The casts throw an InvalidCastException when an operand yields something that is not
        // numeric.
        var left = (INumericValue?)LeftOperand.ProvideIn(context);
        var right = (INumericValue?)(RightOperand == null ? null : RightOperand.ProvideIn(context));
        return Calculate(left, right);
    }

    protected internal override async ValueTask<IValue?> ProvideAsync<C>(C context)
    {
        if (context is ISkillEffectContext effect)
            return Provide(effect.SkillCtx);

        var left = (INumericValue?)await LeftOperand.ProvideInAsync(context);
        // A right operand that does not support this context counts as null, which an operation
        // with two operands cannot work with. It is read only after the left one has finished.
        var right = RightOperand is IValue<C> operand ? (INumericValue?)await operand.ProvideValueAsync(context) : null;
        return Calculate(left, right);
    }

    /// <summary>Applies the operation. Throws a null-reference exception when a required operand is null.</summary>
    public INumericValue Calculate(INumericValue? leftOperand, INumericValue? rightOperandIfApplicable)
    {
        // The null-forgiving marks only quiet the compiler, and a right operand of null is normal
        // for increment and decrement.
        var (left, right) = (leftOperand!, rightOperandIfApplicable!);
        // The order of the arms sets the result. Two dates subtracted must be caught before the
        // general date arm, so that 10:00 minus 09:00 gives a span of one hour and not a date. The
        // range check relies on Modulus being the last member of the enum. Below it the first
        // matching kind wins: an IntValue of 2 times a FloatValue of 1.5 is a FloatValue of 3.
        // NullValue matches no special kind and counts as the whole number 0.
        return Operation switch
        {
            ValueOperation.IncrementBy1 => Step(left, 1),
            ValueOperation.DecrementBy1 => Step(left, -1),
            ValueOperation.Modulus => Remainder(left, right),
            ValueOperation.Subtract when left is DateTimeUtcValue from && right is DateTimeUtcValue to => new TimeSpanValue(from.Value - to.Value),
            ValueOperation.Set or < 0 or > ValueOperation.Modulus =>
                throw new InvalidOperationException($"Operation {Operation} is not supported by {nameof(MathValue)}"),
            _ when left is DateTimeUtcValue || right is DateTimeUtcValue => CombineDates(left, right),
            _ when left is DoubleValue || right is DoubleValue => new DoubleValue(Combine(left.AsDouble(), right.AsDouble())),
            _ when left is FloatValue || right is FloatValue => new FloatValue(Combine(left.AsFloat(), right.AsFloat())),
            _ when left is TimeSpanValue || right is TimeSpanValue => SpanOf(Combine(left.AsDouble(), right.AsDouble())),
            _ => new IntValue(CombineIntegers(left, right)),
        };
    }

    /// <summary>
    /// Keeps the kind of the operand. For a date or a span one step is one second, and NullValue
    /// plus 1 becomes an IntValue of 1.
    /// </summary>
    private static INumericValue Step(INumericValue left, int step) => left switch
    {
        DoubleValue => new DoubleValue(left.AsDouble() + step),
        FloatValue => new FloatValue(left.AsFloat() + step),
        DateTimeUtcValue => DateOf(left.AsLong() + step),
        TimeSpanValue => SpanOf(left.AsDouble() + step),
        _ => new IntValue(left.AsInt() + step),
    };

    private static INumericValue Remainder(INumericValue left, INumericValue right)
    {
        // Both sides are reduced to whole numbers, whatever their kind, so the result is an
        // IntValue or NullValue.
        var dividend = left.AsInt();
        // Tested before the divisor, so 0 % 0 is 0 and not NullValue.
        if (dividend == 0)
            return new IntValue(0);

        // A divisor of 0 gives NullValue instead of an exception. The -1 arm is there because
        // int.MinValue % -1 throws in .NET, and any remainder by -1 is 0. Otherwise the sign
        // follows the dividend: -7 % 3 is -1.
        return right.AsInt() switch
        {
            0 => NullValue.Instance,
            -1 => new IntValue(0),
            var divisor => new IntValue(dividend % divisor),
        };
    }

    private DateTimeUtcValue CombineDates(INumericValue left, INumericValue right)
    {
        // Dates count as Unix seconds here, so a date plus an IntValue of 60 is one minute later.
        var (l, r) = (left.AsLong(), right.AsLong());
        // Dividing by zero gives the latest date that can be held. The last arm is Exponent,
        // worked out in double.
        return Operation switch
        {
            ValueOperation.Add => DateOf(l + r),
            ValueOperation.Subtract => DateOf(l - r),
            ValueOperation.Multiply => DateOf(l * r),
            ValueOperation.Divide => r == 0 ? new DateTimeUtcValue(DateTimeOffset.MaxValue) : DateOf(l / r),
            ValueOperation.Min => DateOf(Math.Min(l, r)),
            ValueOperation.Max => DateOf(Math.Max(l, r)),
            _ => DateOf(NumberConversions.ToInt64(Math.Pow(left.AsDouble(), right.AsDouble()))),
        };
    }

    private int CombineIntegers(INumericValue left, INumericValue right)
    {
        var (l, r) = (left.AsInt(), right.AsInt());
        // Division drops the fraction, so 7 / 2 is 3, and a divisor of 0 gives 0. Dividing by -1
        // is done by negation because int.MinValue / -1 throws. Exponent goes through float, so
        // large powers may lose their last digits.
        return Operation switch
        {
            ValueOperation.Add => l + r,
            ValueOperation.Subtract => l - r,
            ValueOperation.Multiply => l * r,
            ValueOperation.Divide => r switch { 0 => 0, -1 => -l, _ => l / r },
            ValueOperation.Min => Math.Min(l, r),
            ValueOperation.Max => Math.Max(l, r),
            _ => NumberConversions.ToInt32(MathF.Pow(left.AsFloat(), right.AsFloat())),
        };
    }

    private T Combine<T>(T left, T right) where T : IFloatingPointIeee754<T> => Operation switch
    {
        // Division by zero does not throw here: 1 / 0 is infinity and 0 / 0 is NaN. The NaN arm
        // must precede Min and Max, since comparisons with NaN are false and Min(NaN, 2) would
        // otherwise give 2.
        ValueOperation.Add => left + right,
        ValueOperation.Subtract => left - right,
        ValueOperation.Multiply => left * right,
        ValueOperation.Divide => left / right,
        ValueOperation.Min or ValueOperation.Max when T.IsNaN(left) || T.IsNaN(right) => T.NaN,
        ValueOperation.Min => left < right ? left : right,
        ValueOperation.Max => left > right ? left : right,
        _ => T.Pow(left, right),
    };

    private static TimeSpanValue SpanOf(double seconds) => new(Durations.FromSeconds(seconds));

    /// <summary>
    /// Throws an ArgumentOutOfRangeException when the seconds fall outside the years 1 to 9999,
    /// which a product of two dates easily does.
    /// </summary>
    private static DateTimeUtcValue DateOf(long unixSeconds) => new(DateTimeOffset.FromUnixTimeSeconds(unixSeconds));

    private static string Describe(IValue? operand) => operand?.DescribeValue ?? "<Undefined>";
}
