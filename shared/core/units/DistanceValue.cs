/*
 * Keeps a distance as kilometres in a float, whatever unit it was made from. Factories and
 * properties convert to and from miles, metres and feet, and the operators work on the kilometres
 * alone. Dividing by a time gives a PaceValue, whose multiplication by a time leads back to a
 * distance. Nothing here rejects negative, infinite or NaN values.
 */
using Newtonsoft.Json;
using static OskelShared.Package.Utils.SpecialUnitConversions;

namespace OskelShared.Package.Utils;

/// <summary>
/// A default instance is a distance of 0, equal to Zero.
/// </summary>
public readonly struct DistanceValue : IEquatable<DistanceValue>
{
    public static readonly DistanceValue Zero = new(0f);

    public readonly float Kilometers;

    /// <summary>
    /// Picked out for Json.NET, which binds the stored number by the parameter's name. This is the
    /// route for the object form; DistanceValueJsonConverter reads a bare number and calls the
    /// double constructor instead.
    /// </summary>
    [JsonConstructor]
    public DistanceValue(float kilometers) => Kilometers = kilometers;

    public DistanceValue(double kilometers) : this((float)kilometers)
    {
    }

    [JsonIgnore] public float Miles => Kilometers * KM_TO_MI_CONVERSION;
    [JsonIgnore] public float Meters => Kilometers * 1000;
    [JsonIgnore] public float Feet => Kilometers * KILOMETERS_TO_FEET;

    public static DistanceValue FromKilometers(float kilometers) => new(kilometers);
    public static DistanceValue FromKilometers(double kilometers) => new(kilometers);
    public static DistanceValue FromMiles(float miles) => new(miles * MI_TO_KM_CONVERSION);
    public static DistanceValue FromMiles(double miles) => new(miles * MI_TO_KM_CONVERSION);
    /// <summary>
    /// 1500 metres become 1.5 kilometres.
    /// </summary>
    public static DistanceValue FromMeters(float meters) => new(meters / 1000);
    public static DistanceValue FromMeters(double meters) => new(meters / 1000);
    public static DistanceValue FromFeet(float feet) => new(feet * FEET_TO_KILOMETERS);
    public static DistanceValue FromFeet(double feet) => new(feet * FEET_TO_KILOMETERS);

    public static DistanceValue operator *(DistanceValue distance, float factor) => new(distance.Kilometers * factor);
    public static DistanceValue operator *(DistanceValue distance, double factor) => new(distance.Kilometers * factor);
    public static DistanceValue operator /(DistanceValue distance, float divisor) => new(distance.Kilometers / divisor);
    public static DistanceValue operator /(DistanceValue distance, double divisor) => new(distance.Kilometers / divisor);
    public static DistanceValue operator +(DistanceValue l, DistanceValue r) => new(l.Kilometers + r.Kilometers);
    /// <summary>
    /// The result may be negative when the right side is longer; it is not clamped to zero.
    /// </summary>
    public static DistanceValue operator -(DistanceValue l, DistanceValue r) => new(l.Kilometers - r.Kilometers);
    /// <summary>
    /// Kilometres over hours: 10 km in 30 minutes is 10 / 0.5, or 20 km/h. A zero time does not
    /// throw. It gives an infinite pace, except that no distance in no time is NaN, which PaceValue
    /// turns into 0.
    /// </summary>
    public static PaceValue operator /(DistanceValue distance, TimeSpan time) => new(distance.Kilometers / time.TotalHours);

    public static bool operator <(DistanceValue l, DistanceValue r) => l.Kilometers < r.Kilometers;
    public static bool operator <=(DistanceValue l, DistanceValue r) => l.Kilometers <= r.Kilometers;
    public static bool operator >(DistanceValue l, DistanceValue r) => l.Kilometers > r.Kilometers;
    public static bool operator >=(DistanceValue l, DistanceValue r) => l.Kilometers >= r.Kilometers;
    /// <summary>
    /// Exact comparison of floats, so test computed distances against a range, not for equality.
    /// Both Equals methods use it.
    /// </summary>
    public static bool operator ==(DistanceValue l, DistanceValue r) => l.Kilometers == r.Kilometers;
    public static bool operator !=(DistanceValue l, DistanceValue r) => l.Kilometers != r.Kilometers;

    public bool Equals(DistanceValue other) => this == other;
    public override bool Equals(object? obj) => obj is DistanceValue other && this == other;
    public override int GetHashCode() => Kilometers.GetHashCode();
}
