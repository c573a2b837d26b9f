/*
 * Checks arithmetic between two values: which kind the result has, how its edge cases come out and
 * which inputs throw. The tables of results and failures feed two theories that build a MathValue
 * and evaluate it in an empty SkillContext. The remaining tests cover ProvideValueToSet, which
 * chooses between a plain new value and a MathValue, and the formula text.
 */
using static OskelShared.Package.Rules.ValueOperation;

namespace OskelShared.Tests;

public class MathValueTests
{
    private static readonly SkillContext anywhere = new();
    private static readonly DateTimeOffset noon = new(2024, 3, 5, 12, 0, 0, TimeSpan.Zero);

    private static IntValue Int(int value) => new(value);
    private static FloatValue Float(float value) => new(value);
    private static DoubleValue Double(double value) => new(value);
    private static TimeSpanValue Span(double seconds) => new(TimeSpan.FromSeconds(seconds));
    private static DateTimeUtcValue Date(int secondsAfterNoon = 0) => new(noon.AddSeconds(secondsAfterNoon));

    /// <summary>
    /// Int results wrap on overflow: int.MaxValue plus 1 is int.MinValue. Int division cuts towards
    /// zero, so -7 / 2 is -3, and dividing by zero gives 0, whereas a double gives infinity.
    /// IncrementBy1 ignores the right operand: NullValue counts as 0 and yields 1 despite the 9.
    /// Mixed kinds need not follow the left side: Int(30) plus a span is a span, but Float(1.5)
    /// plus a span stays a float.
    /// </summary>
    public static TheoryData<IValue, ValueOperation, IValue?, IValue> Results => new()
    {
        { Int(7), Divide, Int(2), Int(3) },
        { Int(-7), Divide, Int(2), Int(-3) },
        { Int(7), Divide, Int(0), Int(0) },
        { Int(int.MinValue), Divide, Int(-1), Int(int.MinValue) },
        { Int(int.MaxValue), Add, Int(1), Int(int.MinValue) },
        { Int(int.MaxValue), IncrementBy1, null, Int(int.MinValue) },
        { Int(2), Exponent, Int(10), Int(1024) },
        { Int(10), Exponent, Int(99), Int(int.MinValue) },
        { Int(3), Min, Int(-3), Int(-3) },
        { NullValue.Instance, IncrementBy1, Int(9), Int(1) },
        { NullValue.Instance, Add, Int(2), Int(2) },

        { Float(1.5f), Add, Span(90), Float(91.5f) },
        { Int(30), Add, Span(90), Span(120) },
        { Double(1), Subtract, Float(0.5f), Double(0.5) },
        { Double(1), Divide, Int(0), Double(double.PositiveInfinity) },
        { Float(3), Max, Int(5), Float(5) },
        { Span(0.5), IncrementBy1, null, Span(1.5) },
        { Span(10), Multiply, Int(-2), Span(-20) },

        { Date(60), Subtract, Date(), Span(60) },
        { Date(), Subtract, Int(60), Date(-60) },
        { Date(), Add, Span(90.7), Date(90) },
        { Date(), DecrementBy1, null, Date(-1) },
        { Date(), Max, Int(0), Date() },
        { Date(), Divide, Int(0), new DateTimeUtcValue(DateTimeOffset.MaxValue) },

        { Float(7.9f), Modulus, Int(3), Int(1) },
        { Int(-7), Modulus, Int(3), Int(-1) },
        { Int(int.MinValue), Modulus, Int(-1), Int(0) },
        { Int(0), Modulus, null, Int(0) },
        { Int(5), Modulus, Int(0), NullValue.Instance },
    };

    [Theory, MemberData(nameof(Results))]
    public void The_kinds_of_the_operands_decide_the_kind_of_the_result(IValue left, ValueOperation operation, IValue? right, IValue expected)
    {
        var result = new MathValue { LeftOperand = left, Operation = operation, RightOperand = right }.ProvideIn(anywhere);
        // Equality alone would be too lenient, because it converts: an expected Int(3) would also
        // accept a Float(3.7).
        Assert.IsType(expected.GetType(), result);
        Assert.True(expected.IsEqualTo(result), $"{left.DescribeValue} {operation} {right?.DescribeValue} is {result!.DescribeValue}");
    }

    /// <summary>
    /// Set and the undefined number 11 are no calculations, so they are refused. The last two rows
    /// follow TimeSpan division: 1 second by zero is infinite and overflows, while 0 by zero is NaN
    /// and gives an ArgumentException.
    /// </summary>
    public static TheoryData<IValue?, ValueOperation, IValue?, Type> Failures => new()
    {
        { Int(1), Set, Int(1), typeof(InvalidOperationException) },
        { Int(1), (ValueOperation)11, Int(1), typeof(InvalidOperationException) },
        { Int(1), Add, null, typeof(NullReferenceException) },
        { null, IncrementBy1, null, typeof(NullReferenceException) },
        { new StringValue("1"), IncrementBy1, null, typeof(InvalidCastException) },
        { new CurrentQuestTaskProgress(), IncrementBy1, null, typeof(InvalidCastException) },
        { Date(), Multiply, Date(), typeof(ArgumentOutOfRangeException) },
        { Span(1), Divide, Int(0), typeof(OverflowException) },
        { Span(0), Divide, Int(0), typeof(ArgumentException) },
    };

    /// <summary>
    /// Assert.Throws demands the exact type, so a subclass of the listed exception fails the row.
    /// </summary>
    [Theory, MemberData(nameof(Failures))]
    public void What_cannot_be_worked_out_is_an_error(IValue? left, ValueOperation operation, IValue? right, Type error) =>
        Assert.Throws(error, () => new MathValue { LeftOperand = left, Operation = operation, RightOperand = right }.ProvideIn(anywhere));

    [Fact]
    public void A_value_to_set_is_the_new_one_or_the_old_one_changed()
    {
        // Set hands back the new value unchanged, even null. Add needs an operand and therefore
        // throws on null, as the last assertion shows.
        Assert.Null(MathValueUtils.ProvideValueToSet(Int(1), Set, null));
        // The returned value is a formula that has not been worked out yet, so it must be
        // evaluated before it can be compared with 5.
        Assert.True(Int(5).IsEqualTo(MathValueUtils.ProvideValueToSet(Int(3), Add, Int(2)).ProvideIn(anywhere)));
        Assert.Null(((MathValue)MathValueUtils.ProvideValueToSet(Int(1), IncrementBy1, Int(7))).RightOperand);
        Assert.Throws<ArgumentNullException>("newValue", () => MathValueUtils.ProvideValueToSet(Int(1), Add, null));
    }

    [Fact]
    public void It_describes_itself_as_a_formula()
    {
        Assert.Equal("3  *  \"x\"", new MathValue(Int(3), Multiply, new StringValue("x")).DescribeValue);
        Assert.Equal("Max(3,  <Undefined>)", new MathValue(Int(3), Max, null).DescribeValue);
        // With Operation left at its default the formula reads as an increment by 1, and the right
        // operand 8 does not appear.
        Assert.Equal("3  +  1", new MathValue { LeftOperand = Int(3), RightOperand = Int(8) }.DescribeValue);
    }
}
