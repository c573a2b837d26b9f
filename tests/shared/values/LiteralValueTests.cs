/*
 * Pins down how literal values compare, order, convert, describe and serialize themselves. Each
 * theory draws its cases from the table just above it, and the small factory methods keep those
 * tables readable. In comparisons the left value decides how the right one is read, so swapping
 * the two can change the outcome. The last tests cover providing a literal in a context and its
 * round trip through JSON.
 */
namespace OskelShared.Tests;

public class LiteralValueTests
{
    private static readonly DateTimeOffset afternoon = new(2024, 3, 5, 14, 7, 9, TimeSpan.Zero);

    private static IntValue Int(int value) => new(value);
    private static FloatValue Float(float value) => new(value);
    private static DoubleValue Double(double value) => new(value);
    private static StringValue Text(string? value) => new(value);
    /// <summary>
    /// Goes through ticks of 100 ns, and the cast cuts off what is smaller, so that fractions near
    /// a millisecond, such as 1.0004 and 1.0005 seconds, stay distinct.
    /// </summary>
    private static TimeSpanValue Span(double seconds) => new(TimeSpan.FromTicks((long)(seconds * TimeSpan.TicksPerSecond)));

    /// <summary>
    /// The other value is converted to the kind of the first, so equality is not symmetric. Int(3)
    /// reads 3.7 as 3 and is equal, while Float(3.7) reads 3 as 3.0 and is not. Likewise 0.1
    /// narrowed to float matches 0.1f, but 0.1f widened to double is about 0.1000000015 and misses
    /// 0.1. NullValue matches zero numbers and empty text, but neither false nor a zero time span.
    /// </summary>
    public static TheoryData<IValue, IValue?, bool> Equalities => new()
    {
        { NullValue.Instance, Int(0), true },
        { NullValue.Instance, Float(0), true },
        { NullValue.Instance, Double(0), true },
        { NullValue.Instance, Text(""), true },
        { NullValue.Instance, new NullValue(), true },
        { NullValue.Instance, new BooleanValue(false), false },
        { NullValue.Instance, Span(0), false },
        { Int(0), NullValue.Instance, true },
        { Text(null), NullValue.Instance, true },
        { Int(3), Float(3.7f), true },
        { Float(3.7f), Int(3), false },
        { Int(5), Span(5.9), true },
        { Span(5), Int(5), false },
        { Text("5"), Int(5), true },
        { Int(5), Text("5"), false },
        { Text("a"), Text("A"), false },
        { Double(0.1), Float(0.1f), false },
        { Float(0.1f), Double(0.1), true },
        { Span(1.0004), Span(1), true },
        { Span(1.0005), Span(1), false },
        { new BooleanValue(true), new BooleanValue(true), true },
        { new ColorValue(1, 0, 0, 1), new ColorValue(1, 0, 0, 1), true },
        { new ColorValue(1, 0, 0, 1), new ColorValue(1, 0, 0, 0.5f), false },
        { new DateTimeUtcValue(afternoon), new DateTimeUtcValue(afternoon.AddMilliseconds(900).ToOffset(TimeSpan.FromHours(5))), true },
        { new SkillStateValue(SkillContext.State.Active), new SkillStateValue(SkillContext.State.Active), true },
        { new RunPaceValue(RunPace.Fast), new RunPaceValue(RunPace.Slow), false },
        { Int(1), null, false },
        { Text(""), null, false },
    };

    /// <summary>
    /// Times are compared with some tolerance. A span 0.4 ms away from one second still equals it,
    /// and one 0.5 ms away does not. The two dates differ by 900 ms and are written in different
    /// offsets, yet count as equal.
    /// </summary>
    [Theory, MemberData(nameof(Equalities))]
    public void Literals_convert_the_other_value_to_their_own_kind(IValue value, IValue? other, bool equal)
    {
        Assert.Equal(equal, value.IsEqualTo(other));
        // Both methods must be exact opposites, also for a null argument: IsEqualTo(null) is false
        // and IsNotEqualTo(null) is true.
        Assert.Equal(!equal, value.IsNotEqualTo(other));
    }

    /// <summary>The last column is the expected comparison: -1 less, 0 equal, 1 greater, null not comparable.</summary>
    public static TheoryData<IComparableValue, IComparableValue?, int?> Orders => new()
    {
        { Int(3), Float(3.7f), 0 },
        { Float(3.7f), Int(3), 1 },
        { Int(2), Span(90), -1 },
        { Span(90), Int(2), null },
        { Span(90), Span(120), -1 },
        { new DateTimeUtcValue(afternoon), new DateTimeUtcValue(afternoon.AddHours(-1)), 1 },
        { new DateTimeUtcValue(afternoon), Int(0), null },
        { new RunPaceValue(RunPace.Slow), new RunPaceValue(RunPace.Normal), 1 },
        { new SkillStateValue(SkillContext.State.WarmUp), new SkillStateValue(SkillContext.State.Cooldown), -1 },
        { new SkillStateValue(), new RunPaceValue(), null },
        { NullValue.Instance, Int(-1), 1 },
        { NullValue.Instance, Double(0.5), -1 },
        { NullValue.Instance, new NullValue(), 0 },
        { NullValue.Instance, Span(-1), null },
        { Double(1), Double(double.NaN), null },
        { Int(1), null, null },
    };

    /// <summary>
    /// As with equality, the direction matters: Int(2) reads a span of 90 seconds as 90 and is
    /// less, but a span cannot be compared with an Int. NullValue counts as 0, which puts it above
    /// -1 and below 0.5.
    /// </summary>
    [Theory, MemberData(nameof(Orders))]
    public void Literals_have_an_order_among_their_own_kind(IComparableValue value, IComparableValue? other, int? order)
    {
        // Comparing a null int? with 0 gives false for each of the four operators, so one expected
        // column covers them. A null order demands four times false, and order 0 demands true only
        // from the two "or equal" methods.
        Assert.Equal(order > 0, value.IsGreaterThan(other));
        Assert.Equal(order >= 0, value.IsGreaterThanOrEqualTo(other));
        Assert.Equal(order < 0, value.IsLessThan(other));
        Assert.Equal(order <= 0, value.IsLessThanOrEqualTo(other));
    }

    /// <summary>
    /// The columns are the int, long, float and double readings. Fractions are cut, so -2.75
    /// becomes -2. A double of 5e9 stops at int.MaxValue even when read as long, whereas a span of
    /// 5e9 seconds keeps its full long value. NaN reads as 0 in the whole-number columns, and both
    /// infinities as int.MinValue. A date exactly int.MaxValue seconds after the Unix epoch reads
    /// as 0 in the int column.
    /// </summary>
    public static TheoryData<INumericValue, int, long, float, double> Readings => new()
    {
        { NullValue.Instance, 0, 0, 0, 0 },
        { Int(-7), -7, -7, -7, -7 },
        { Float(-2.75f), -2, -2, -2.75f, -2.75 },
        { Double(5e9), int.MaxValue, int.MaxValue, 5e9f, 5e9 },
        { Double(double.NaN), 0, 0, float.NaN, double.NaN },
        { Double(double.PositiveInfinity), int.MinValue, int.MinValue, float.PositiveInfinity, double.PositiveInfinity },
        { Double(double.NegativeInfinity), int.MinValue, int.MinValue, float.NegativeInfinity, double.NegativeInfinity },
        { Span(5e9), int.MaxValue, 5_000_000_000, 5e9f, 5e9 },
        { new DateTimeUtcValue(afternoon), 1709647629, 1709647629, 1709647629, 1709647629 },
        { new DateTimeUtcValue(DateTimeOffset.FromUnixTimeSeconds(int.MaxValue)), 0, int.MaxValue, int.MaxValue, int.MaxValue },
    };

    [Theory, MemberData(nameof(Readings))]
    public void Numbers_are_cut_towards_zero_and_stay_within_their_type(INumericValue value, int asInt, long asLong, float asFloat, double asDouble)
    {
        Assert.Equal(asInt, value.AsInt());
        Assert.Equal(asLong, value.AsLong());
        // A float near 1709647629 can only hold multiples of 128, so the expected literal and the
        // reading are both rounded before they are compared.
        Assert.Equal(asFloat, value.AsFloat());
        Assert.Equal(asDouble, value.AsDouble());
    }

    /// <summary>
    /// The second column is the description and the third the plain text: a string is quoted only
    /// in its description, and a boolean is "true" in one and "True" in the other. Colour channels
    /// are limited to 0..1 and scaled to 255, so 0.5, 2 and -1 give 128, 255 and 0.
    /// </summary>
    public static TheoryData<IValue, string, string?> Texts => new()
    {
        { NullValue.Instance, "(null)", "" },
        { new BooleanValue(true), "true", "True" },
        { Int(-1500), "-1500", "-1500" },
        { Float(5.5f), "5.5", "5.5" },
        { Text("Mill Lane"), "\"Mill Lane\"", "Mill Lane" },
        { new ColorValue(0.5f, 2, -1, 1), "Color(128, 255, 0, 255)", null },
        { Span(90), "00:01:30", "00:01:30" },
        { Span(90.5), "00:01:30.5000000", "00:01:30.5000000" },
        { new DateTimeUtcValue(afternoon), "2024-03-05T14:07:09Z", "2024-03-05T14:07:09Z" },
        { new SkillStateValue(SkillContext.State.Active), "SkillState(\"Active\")", null },
        { new RunPaceValue(RunPace.Fast), "RunPace(\"Fast\")", null },
    };

    [Theory, MemberData(nameof(Texts))]
    public void Literals_describe_themselves(IValue value, string description, string? text)
    {
        Assert.Equal(description, value.DescribeValue);
        // A value that does not implement ITextValue ends up as null here, which is what the null
        // entries of the table expect.
        Assert.Equal(text, (value as ITextValue)?.AsString());
    }

    [Fact]
    public async Task A_literal_provides_itself_wherever_it_is_asked()
    {
        var value = Int(3);
        Assert.Same(value, value.ProvideIn(new SkillContext()));
        // The null context shows that a literal does not look at the context it is given.
        Assert.Same(value, await value.ProvideInAsync<IMapStrongholdNodeContext>(null!));
        // Counts the closed forms of IValue<,> that IntValue implements. Adding or removing one
        // changes this number, so it has to be updated along with them.
        Assert.Equal(12, typeof(IntValue).GetInterfaces().Count(face => face.IsGenericType && face.GetGenericTypeDefinition() == typeof(IValue<,>)));
    }

    /// <summary>
    /// The colour row takes its expected text from serializing a plain Color, so it does not depend
    /// on how Color itself is written.
    /// </summary>
    public static TheoryData<IValue, string> Records => new()
    {
        { Int(3), """{"Value":3}""" },
        { new BooleanValue(true), """{"Value":true}""" },
        { Span(90), """{"Value":"00:01:30"}""" },
        { new DateTimeUtcValue(afternoon), """{"Value":"2024-03-05T14:07:09+00:00"}""" },
        { new ColorValue(1, 0.5f, 0, 1), BaseJsonObject.ToJson(new { Value = new Color(1, 0.5f, 0) }) },
    };

    [Theory, MemberData(nameof(Records))]
    public void Literals_travel_as_their_value(IValue value, string json)
    {
        Assert.Equal(json, BaseJsonObject.ToJson(value));
        // The plain JSON above holds only the value and not its kind. Reading back through the
        // IValue interface needs the kind, hence the typed pair of methods here.
        Assert.True(value.IsEqualTo(BaseJsonObject.FromTypedJson<IValue>(BaseJsonObject.ToTypedJson(value))));
    }
}
