/*
 * Stores an angle as radians in a float and converts to and from degrees at the edges. Arithmetic
 * and ordering work on the stored number and never wrap it, so 350 degrees plus 20 stays near 370.
 * Typed equality goes another way: it converts to degrees and reduces both sides to one turn
 * through BoundedDegreeHundredths. Two angles can therefore be equal as directions while one is
 * still less than the other.
 */
using Newtonsoft.Json;
using static OskelShared.Package.Utils.SpecialUnitConversions;

namespace OskelShared.Package.Utils;

/// <summary>
/// An angle. <c>==</c> compares directions to the hundredth of a degree, so that two fixes of one place agree; the
/// untyped <c>Equals</c> and the hash are exact.
/// </summary>
public readonly struct AngleValue : IEquatable<AngleValue>
{
    /// <summary>
    /// One turn in hundredths of a degree: 360 times 100.
    /// </summary>
    private const int FullTurn = 36_000;

    public static readonly AngleValue Zero = new(0f);

    /// <summary>
    /// Not limited to one turn, and may be negative.
    /// </summary>
    public readonly float Radians;

    [JsonConstructor]
    public AngleValue(float radians) => Radians = radians;

    public AngleValue(double radians) : this((float)radians)
    {
    }

    /// <summary>
    /// Derived values are kept out of the JSON, so that the radians are the single stored source.
    /// </summary>
    [JsonIgnore] public float Degrees => Radians * RADIANS_TO_DEGREES_F;
    [JsonIgnore] public float Sine => MathF.Sin(Radians);
    [JsonIgnore] public float Cosine => MathF.Cos(Radians);
    [JsonIgnore] public float Tangent => MathF.Tan(Radians);
    /// <summary>
    /// Here and in the next two properties the stored number is read as a plain ratio, not as an
    /// angle, and the result is in radians. Outside -1 to 1 the arc sine and arc cosine are NaN.
    /// </summary>
    [JsonIgnore] public float ArcSine => MathF.Asin(Radians);
    [JsonIgnore] public float ArcCosine => MathF.Acos(Radians);
    [JsonIgnore] public float ArcTangent => MathF.Atan(Radians);

    public static AngleValue FromRadians(float radians) => new(radians);
    public static AngleValue FromRadians(double radians) => new(radians);
    public static AngleValue FromDegrees(float degrees) => new(degrees * DEGREES_TO_RADIANS_F);
    /// <summary>
    /// Multiplies in double and rounds to float once, in the constructor.
    /// </summary>
    public static AngleValue FromDegrees(double degrees) => new(DEGREES_TO_RADIANS_D * degrees);

    public static float Sin(AngleValue v) => v.Sine;
    public static float Cos(AngleValue v) => v.Cosine;
    public static float Tan(AngleValue v) => v.Tangent;
    public static float Asin(AngleValue v) => v.ArcSine;
    public static float Acos(AngleValue v) => v.ArcCosine;
    public static float Atan(AngleValue v) => v.ArcTangent;
    public static float Atan2(AngleValue y, AngleValue x) => MathF.Atan2(y.Radians, x.Radians);

    /// <summary>The hundredths of a degree within one turn, from 0 to 35,999.</summary>
    public static uint BoundedDegreeHundredths(float degrees)
    {
        // The cast drops the fraction instead of rounding: 12.349 degrees gives 1234. The long
        // leaves room for many turns before the remainder is taken: 450 degrees gives 45,000 and
        // then 9,000.
        var hundredths = (long)(degrees * 100d) % FullTurn;
        // The remainder keeps the sign of its left side, so a negative angle needs one turn added:
        // -90 degrees gives -9,000 and then 27,000.
        return (uint)(hundredths < 0 ? hundredths + FullTurn : hundredths);
    }

    public static AngleValue operator *(AngleValue angle, float factor) => new(angle.Radians * factor);
    public static AngleValue operator *(AngleValue angle, double factor) => new(angle.Radians * factor);
    /// <summary>
    /// Dividing by zero does not throw; it gives infinity, or NaN for a zero angle.
    /// </summary>
    public static AngleValue operator /(AngleValue angle, float divisor) => new(angle.Radians / divisor);
    public static AngleValue operator /(AngleValue angle, double divisor) => new(angle.Radians / divisor);
    public static AngleValue operator +(AngleValue l, AngleValue r) => new(l.Radians + r.Radians);
    public static AngleValue operator -(AngleValue l, AngleValue r) => new(l.Radians - r.Radians);

    public static bool operator <(AngleValue l, AngleValue r) => l.Radians < r.Radians;
    public static bool operator <=(AngleValue l, AngleValue r) => l.Radians <= r.Radians;
    public static bool operator >(AngleValue l, AngleValue r) => l.Radians > r.Radians;
    public static bool operator >=(AngleValue l, AngleValue r) => l.Radians >= r.Radians;
    public static bool operator ==(AngleValue l, AngleValue r) => BoundedDegreeHundredths(l.Degrees) == BoundedDegreeHundredths(r.Degrees);
    public static bool operator !=(AngleValue l, AngleValue r) => !(l == r);

    public bool Equals(AngleValue other) => this == other;
    public override bool Equals(object? obj) => obj is AngleValue other && Radians == other.Radians;
    public override int GetHashCode() => Radians.GetHashCode();
}
