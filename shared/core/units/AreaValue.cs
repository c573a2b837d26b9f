/*
 * Keeps an area as square metres in a float, so values made from different units can be added and
 * compared directly. The factories convert on the way in and the properties on the way out.
 * SquareRoot leads over to DistanceValue; a negative area, which nothing here rejects, makes it
 * NaN.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Utils;

public readonly struct AreaValue : IEquatable<AreaValue>
{
    public readonly float SquareMeters;

    /// <summary>
    /// Json.NET passes the stored number to this constructor by matching the parameter's name to
    /// the field, ignoring case. Rename one without the other and areas load as 0.
    /// </summary>
    [JsonConstructor]
    public AreaValue(float squareMeters) => SquareMeters = squareMeters;

    /// <summary>
    /// Narrows to float, so about seven significant digits survive.
    /// </summary>
    public AreaValue(double squareMeters) : this((float)squareMeters)
    {
    }

    /// <summary>
    /// The float on the left makes this a floating-point division, so 500,000 square metres give
    /// 0.5.
    /// </summary>
    [JsonIgnore] public float SquareKilometers => SquareMeters / 1_000_000;

    /// <summary>The side of a square of this area.</summary>
    [JsonIgnore] public DistanceValue SquareRoot => DistanceValue.FromMeters(MathF.Sqrt(SquareMeters));

    public static AreaValue FromSquareMeters(float squareMeters) => new(squareMeters);
    public static AreaValue FromSquareMeters(double squareMeters) => new(squareMeters);
    public static AreaValue FromSquareKilometers(float squareKilometers) => new(squareKilometers * 1_000_000);
    public static AreaValue FromSquareKilometers(double squareKilometers) => new(squareKilometers * 1_000_000);

    public static AreaValue operator *(AreaValue l, AreaValue r) => new(l.SquareMeters * r.SquareMeters);
    /// <summary>
    /// Divides the bare numbers and wraps the quotient as an area: 6 by 3 gives an area of 2, not a
    /// plain float.
    /// </summary>
    public static AreaValue operator /(AreaValue l, AreaValue r) => new(l.SquareMeters / r.SquareMeters);
    public static AreaValue operator *(AreaValue area, float factor) => new(area.SquareMeters * factor);
    public static AreaValue operator *(AreaValue area, double factor) => new(area.SquareMeters * factor);
    public static AreaValue operator /(AreaValue area, float divisor) => new(area.SquareMeters / divisor);
    public static AreaValue operator /(AreaValue area, double divisor) => new(area.SquareMeters / divisor);
    public static AreaValue operator +(AreaValue l, AreaValue r) => new(l.SquareMeters + r.SquareMeters);
    public static AreaValue operator -(AreaValue l, AreaValue r) => new(l.SquareMeters - r.SquareMeters);

    public static bool operator <(AreaValue l, AreaValue r) => l.SquareMeters < r.SquareMeters;
    public static bool operator <=(AreaValue l, AreaValue r) => l.SquareMeters <= r.SquareMeters;
    public static bool operator >(AreaValue l, AreaValue r) => l.SquareMeters > r.SquareMeters;
    public static bool operator >=(AreaValue l, AreaValue r) => l.SquareMeters >= r.SquareMeters;
    /// <summary>
    /// Exact, with no tolerance, so areas computed by different routes may differ in the last
    /// digits. NaN equals nothing, itself included, and both Equals methods follow this operator.
    /// </summary>
    public static bool operator ==(AreaValue l, AreaValue r) => l.SquareMeters == r.SquareMeters;
    public static bool operator !=(AreaValue l, AreaValue r) => l.SquareMeters != r.SquareMeters;

    public bool Equals(AreaValue other) => this == other;
    public override bool Equals(object? obj) => obj is AreaValue other && this == other;
    public override int GetHashCode() => SquareMeters.GetHashCode();
}
