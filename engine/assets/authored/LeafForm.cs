/*
 * Converts single values between JSON tokens and .NET objects. The table All maps each supported
 * type to one form, made of a description and two functions. Read runs the first function: null
 * means that the token does not fit, and an OverflowException means that the value does not fit
 * the type's range. Both failures go to the reader as problems. Write only runs the second
 * function.
 */
using System.Globalization;
using System.Numerics;
using Newtonsoft.Json.Linq;

namespace Trailvex.Engine;

/// <summary>A value without members: a number, a text, a time, a colour, a vector.</summary>
internal sealed class LeafForm(string expected, Func<AuthoredToken, object?> read, Func<object, JToken> write) : AuthoredForm
{
    /// <summary>
    /// ObjectForm also looks here, by the value's runtime type, when a field is declared as object.
    /// </summary>
    public static readonly IReadOnlyDictionary<Type, AuthoredForm> All = new Dictionary<Type, AuthoredForm>
    {
        [typeof(string)] = new LeafForm("a text", token => token.Text, value => new JValue(value)),
        [typeof(bool)] = new LeafForm("true or false", token => token.Value as bool?, value => new JValue(value)),
        [typeof(char)] = new LeafForm("one character", token => token.Text is [var character] ? character : null, value => new JValue(value.ToString())),
        [typeof(byte)] = Whole(number => byte.CreateChecked(number)),
        [typeof(sbyte)] = Whole(number => sbyte.CreateChecked(number)),
        [typeof(short)] = Whole(number => short.CreateChecked(number)),
        [typeof(ushort)] = Whole(number => ushort.CreateChecked(number)),
        [typeof(int)] = Whole(number => int.CreateChecked(number)),
        [typeof(uint)] = Whole(number => uint.CreateChecked(number)),
        [typeof(long)] = Whole(number => long.CreateChecked(number)),
        [typeof(ulong)] = Whole(number => ulong.CreateChecked(number)),
        [typeof(float)] = new LeafForm("a number", token => Number(token) is { } number ? (float)number : null, value => new JValue(value)),
        [typeof(double)] = new LeafForm("a number", token => Number(token) is { } number ? number : null, value => new JValue(value)),
        [typeof(decimal)] = new LeafForm("a number", token => Number(token) is { } number ? (decimal)number : null, value => new JValue(value)),
        [typeof(Guid)] = new LeafForm("a GUID", token => Guid.TryParse(token.Text, out var id) ? id : null, value => new JValue(value.ToString())),
        [typeof(TimeSpan)] = new LeafForm("a time hh:mm:ss", Span, value => new JValue(((TimeSpan)value).ToString("c"))),
        [typeof(DateTime)] = new LeafForm("a date and time", token => Moment(token)?.UtcDateTime, value => new JValue(((DateTime)value).ToString("O"))),
        [typeof(DateTimeOffset)] = new LeafForm("a date and time", token => Moment(token), value => new JValue(((DateTimeOffset)value).ToString("O"))),
        [typeof(Color)] =
            new LeafForm("a colour #RRGGBBAA", token => Color.TryParse(token.Text, out var color) ? color : null, value => new JValue(value.ToString())),
        [typeof(Vector2)] = Numbers(2, n => new Vector2(n[0], n[1]), v => [((Vector2)v).X, ((Vector2)v).Y]),
        [typeof(Vector3)] = Numbers(3, n => new Vector3(n[0], n[1], n[2]), v => [((Vector3)v).X, ((Vector3)v).Y, ((Vector3)v).Z]),
        [typeof(Vector4)] = Numbers(4, n => new Vector4(n[0], n[1], n[2], n[3]), v => [((Vector4)v).X, ((Vector4)v).Y, ((Vector4)v).Z, ((Vector4)v).W]),
    };

    public override object? Read(AuthoredToken token, AuthoredReader reader)
    {
        try
        {
            if (read(token) is { } value)
                return value;
        }
        catch (OverflowException)
        {
            return reader.Problem(token, $"{token} is out of range");
        }
        return reader.Problem(token, $"expected {expected}, not {token}");
    }

    public override JToken Write(object value, AuthoredWriter writer) => write(value);

    /// <summary>
    /// Int128 covers the ranges of both long and ulong, so one kind of converter serves every
    /// integer type. A BigInteger beyond Int128 already overflows in the cast, which Read reports
    /// as out of range. For a byte, 300 overflows in CreateChecked, while 2.5 matches no case and
    /// is reported as not being a whole number.
    /// </summary>
    private static LeafForm Whole(Func<Int128, object> convert) => new("a whole number", token => token.Value switch
    {
        long number => convert(number),
        BigInteger number => convert((Int128)number),
        _ => null,
    }, value => new JValue(value));

    /// <summary>
    /// JSON has no literals for the last three values, so they are stored as texts and matched
    /// exactly, including case. Whole numbers are widened to double, so one beyond 2^53 may be
    /// rounded, even on its way to a decimal.
    /// </summary>
    private static double? Number(AuthoredToken token) => token.Value switch
    {
        long number => number,
        double number => number,
        BigInteger number => (double)number,
        "NaN" => double.NaN,
        "Infinity" => double.PositiveInfinity,
        "-Infinity" => double.NegativeInfinity,
        _ => null,
    };

    /// <summary>
    /// Count and entries are checked before make runs, so make may index its array freely. For a
    /// Vector2, [1, 2.5] fits, while [1] and [1, "x"] give null and are reported by Read.
    /// </summary>
    private static LeafForm Numbers(int count, Func<float[], object> make, Func<object, float[]> take) => new($"{count} numbers in brackets",
        token => token.IsList && token.Children.Count() == count && token.Children.All(n => Number(n) != null)
            ? make([.. token.Children.Select(n => (float)Number(n)!)])
            : null,
        value => new JArray(take(value).Select(n => new JValue(n))));

    // Requires a colon: "5" alone would parse as five days.
    private static object? Span(AuthoredToken token) =>
        token.Text is { } text && text.Contains(':') && TimeSpan.TryParse(text, CultureInfo.InvariantCulture, out var span) ? span : null;

    /// <summary>
    /// A text without an offset counts as UTC. One with an offset keeps it, so 12:00+02:00 becomes
    /// 10:00 as a DateTime. The minimum of ten characters refuses texts such as "12:00", which
    /// would parse as a time on the current day.
    /// </summary>
    private static DateTimeOffset? Moment(AuthoredToken token) =>
        token.Text is { Length: >= 10 } text && DateTimeOffset.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out var moment)
            ? moment
            : null;
}
