/*
 * Keeps a speed as kilometres per hour in a float and presents it either as a speed or as time per
 * kilometre or mile. Factories convert into that one unit, and the properties convert out of it
 * with the helpers of SpecialUnitConversions. All construction ends in the float constructor,
 * which replaces NaN, so arithmetic cannot leave a NaN behind. Multiplying by a time gives a
 * DistanceValue, the reverse of dividing a distance by a time.
 */
using Newtonsoft.Json;
using static OskelShared.Package.Utils.SpecialUnitConversions;

namespace OskelShared.Package.Utils;

/// <summary>A speed. NaN is read as zero.</summary>
public readonly struct PaceValue : IEquatable<PaceValue>
{
    public static readonly PaceValue Zero = new(0f);

    /// <summary>
    /// Never NaN, but it may be negative or infinite.
    /// </summary>
    public readonly float KilometersPerHour;

    /// <summary>
    /// The one place where NaN is caught. It matters for comparisons: a NaN would fail every range
    /// check and would not even equal itself.
    /// </summary>
    [JsonConstructor]
    public PaceValue(float kilometersPerHour) => KilometersPerHour = float.IsNaN(kilometersPerHour) ? 0 : kilometersPerHour;

    /// <summary>
    /// Narrows first and then chains, so a double NaN is caught as well.
    /// </summary>
    public PaceValue(double kilometersPerHour) : this((float)kilometersPerHour)
    {
    }

    [JsonIgnore] public float MilesPerHour => KilometersPerHour * KM_TO_MI_CONVERSION;
    [JsonIgnore] public float MetersPerSecond => KilometersPerHour * KILOMETERS_PER_HOUR_TO_METERS_PER_SECOND_CONVERSION;
    [JsonIgnore] public float TotalMinutesPerKilometer => KphToMinutesPerKilometer(KilometersPerHour);
    [JsonIgnore] public float TotalMinutesPerMile => KphToMinutesPerMile(KilometersPerHour);
    [JsonIgnore] public TimeSpan TimePerKilometer => MinutesToTimeSpan(TotalMinutesPerKilometer);
    [JsonIgnore] public TimeSpan TimePerMile => MinutesToTimeSpan(TotalMinutesPerMile);
    /// <summary>
    /// The helper knows no unit. It takes a speed and answers for one unit of that speed's
    /// distance, so kilometres per hour give time per kilometre, and miles per hour, in the next
    /// property, time per mile.
    /// </summary>
    [JsonIgnore] public (int Minutes, int Seconds) MinutesAndSecondsPerKilometer => ToMinutesAndSeconds(KilometersPerHour);
    [JsonIgnore] public (int Minutes, int Seconds) MinutesAndSecondsPerMile => ToMinutesAndSeconds(MilesPerHour);

    public static PaceValue FromKilometersPerHour(float kmh) => new(kmh);
    public static PaceValue FromKilometersPerHour(double kmh) => new(kmh);
    public static PaceValue FromMilesPerHour(float mph) => new(mph * MI_TO_KM_CONVERSION);
    public static PaceValue FromMilesPerHour(double mph) => new(mph * MI_TO_KM_CONVERSION);
    public static PaceValue FromMetersPerSecond(float metersPerSecond) => new(metersPerSecond * METERS_PER_SECOND_TO_KILOMETERS_PER_HOUR_CONVERSION);
    public static PaceValue FromMetersPerSecond(double metersPerSecond) => new(metersPerSecond * METERS_PER_SECOND_TO_KILOMETERS_PER_HOUR_CONVERSION);
    public static PaceValue FromMinutesPerKilometer(float minutesPerKilometer) => new(MinutesPerKilometerToKph(minutesPerKilometer));
    /// <summary>
    /// Narrows before converting, so that both overloads give the same pace for the same input.
    /// </summary>
    public static PaceValue FromMinutesPerKilometer(double minutesPerKilometer) => FromMinutesPerKilometer((float)minutesPerKilometer);
    public static PaceValue FromMinutesPerMile(float minutesPerMile) => new(MinutesPerMileToKph(minutesPerMile));
    public static PaceValue FromMinutesPerMile(double minutesPerMile) => FromMinutesPerMile((float)minutesPerMile);
    /// <summary>
    /// Joins the parts into seconds and then into fractional minutes: 4 and 30 give 270 / 60, or
    /// 4.5. The cast to float comes before the division; without it, integer division would drop
    /// the half minute.
    /// </summary>
    public static PaceValue FromMinutesAndSecondsPerKilometer(int minutes, int seconds) => FromMinutesPerKilometer((float)(minutes * 60 + seconds) / 60);
    public static PaceValue FromMinutesAndSecondsPerMile(int minutes, int seconds) => FromMinutesPerMile((float)(minutes * 60 + seconds) / 60);

    public static PaceValue operator *(PaceValue pace, float factor) => new(pace.KilometersPerHour * factor);
    public static PaceValue operator *(PaceValue pace, double factor) => new(pace.KilometersPerHour * factor);
    /// <summary>
    /// A zero divisor gives an infinite pace, or 0 when the pace is 0 too, since the constructor
    /// replaces the NaN.
    /// </summary>
    public static PaceValue operator /(PaceValue pace, float divisor) => new(pace.KilometersPerHour / divisor);
    public static PaceValue operator /(PaceValue pace, double divisor) => new(pace.KilometersPerHour / divisor);
    public static PaceValue operator +(PaceValue l, PaceValue r) => new(l.KilometersPerHour + r.KilometersPerHour);
    /// <summary>
    /// May go below zero. Infinity minus infinity ends as 0, again through the constructor.
    /// </summary>
    public static PaceValue operator -(PaceValue l, PaceValue r) => new(l.KilometersPerHour - r.KilometersPerHour);
    /// <summary>
    /// Hours times speed: 12 km/h for 30 minutes is 6 km.
    /// </summary>
    public static DistanceValue operator *(PaceValue pace, TimeSpan time) => new(pace.KilometersPerHour * time.TotalHours);
    public static DistanceValue operator /(PaceValue pace, TimeSpan time) => new(pace.KilometersPerHour / time.TotalHours);

    /// <summary>
    /// Orders by speed, so the greater pace is the faster one and has the shorter time per
    /// kilometre. Keep this in mind when setting the limits of a PaceRange: Min is the slower end.
    /// </summary>
    public static bool operator <(PaceValue l, PaceValue r) => l.KilometersPerHour < r.KilometersPerHour;
    public static bool operator <=(PaceValue l, PaceValue r) => l.KilometersPerHour <= r.KilometersPerHour;
    public static bool operator >(PaceValue l, PaceValue r) => l.KilometersPerHour > r.KilometersPerHour;
    public static bool operator >=(PaceValue l, PaceValue r) => l.KilometersPerHour >= r.KilometersPerHour;
    /// <summary>
    /// Exact comparison. As NaN cannot be stored, every pace equals itself.
    /// </summary>
    public static bool operator ==(PaceValue l, PaceValue r) => l.KilometersPerHour == r.KilometersPerHour;
    public static bool operator !=(PaceValue l, PaceValue r) => l.KilometersPerHour != r.KilometersPerHour;

    public bool Equals(PaceValue other) => this == other;
    public override bool Equals(object? obj) => obj is PaceValue other && this == other;
    public override int GetHashCode() => KilometersPerHour.GetHashCode();
    /// <summary>
    /// Up to seven significant digits, with the decimal mark of the current culture, so the text is
    /// for display and not for parsing back.
    /// </summary>
    public override string ToString() => $"{KilometersPerHour:G7}km/h";

    /// <summary>
    /// The double constant moves the multiplication to double, which keeps fractions of a second
    /// more exact than float would.
    /// </summary>
    private static TimeSpan MinutesToTimeSpan(float minutes) => Durations.FromSeconds(minutes * 60d);

    private static (int Minutes, int Seconds) ToMinutesAndSeconds(float speed)
    {
        // Rounds the total to whole seconds before splitting it, so the seconds part cannot come
        // out as 60: 299.6 seconds become 300 and then 5 minutes 0, not 4 minutes 60. An exact
        // half goes to the even number, so 272.5 becomes 272.
        var seconds = (int)Math.Round((double)(InvertMinutes(speed) * 60));
        return (seconds / 60, seconds % 60);
    }
}
