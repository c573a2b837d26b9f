/*
 * Describes a location fix with its accuracy, speed and source, and compares two fixes. Positions
 * are angles on a sphere, and the accuracy is the radius of a circle around the fix. The distance
 * between two fixes feeds the overlap of their circles, from which the motion tracker judges
 * whether the user has moved. A reserved angle marks a fix as invalid, and invalid fixes are equal
 * to one another whatever else they hold.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Motion;

/// <summary>One location fix.</summary>
[method: JsonConstructor]
public readonly struct Coordinate(
    AngleValue latitude, AngleValue longitude, PaceValue deviceSpeed, DistanceValue accuracy,
    DateTimeOffset timeAtUpdate, string provider, bool isMocked) : IEquatable<Coordinate>
{
    public const float EarthRadiusKM = 6371;

    /// <summary>
    /// -181 degrees lies outside the range of latitude and longitude; the angle is given in
    /// radians.
    /// </summary>
    private static readonly AngleValue invalidPosition = new(-181 * SpecialUnitConversions.DEGREES_TO_RADIANS_F);
    private static readonly int invalidHash = HashCode.Combine(invalidPosition, invalidPosition);

    /// <summary>What a location source returns when it has no fix.</summary>
    public static readonly Coordinate Invalid = new(invalidPosition, invalidPosition, default, default, default, "", false);

    public readonly AngleValue Latitude = latitude;
    public readonly AngleValue Longitude = longitude;
    public readonly PaceValue DeviceSpeed = deviceSpeed;
    public readonly DistanceValue Accuracy = accuracy;
    public readonly DateTimeOffset TimeAtUpdate = timeAtUpdate;
    public readonly string Provider = provider;
    public readonly bool IsMocked = isMocked;

    /// <summary>
    /// One reserved angle is enough to make a fix invalid. A default Coordinate lies at zero, zero
    /// and counts as valid.
    /// </summary>
    [JsonIgnore]
    public bool IsValid => Latitude != invalidPosition && Longitude != invalidPosition;

    /// <summary>
    /// An accuracy of 10 m gives about 314 square metres.
    /// </summary>
    [JsonIgnore]
    public AreaValue AreaOfUncertainty => new(MathF.PI * Accuracy.Meters * Accuracy.Meters);

    public static float SecondsBetweenCoordinates(Coordinate a, Coordinate b) =>
        (float)Math.Abs((a.TimeAtUpdate - b.TimeAtUpdate).TotalSeconds);

    /// <summary>The great-circle distance between two fixes.</summary>
    public static DistanceValue CalculateDistance(Coordinate a, Coordinate b)
    {
        // The haversine formula works with the sines of half the differences.
        var latitude = ((a.Latitude - b.Latitude) / 2f).Sine;
        var longitude = ((a.Longitude - b.Longitude) / 2f).Sine;
        // Rounding can take it past 1 for opposite points of the earth.
        var haversine = Math.Clamp(latitude * latitude + longitude * longitude * a.Latitude.Cosine * b.Latitude.Cosine, 0, 1);
        // The angle at the earth's centre, in radians. Two points on the equator 90 degrees apart
        // give a haversine of 0.5 and an angle of 1.5708, so about 10,008 km.
        var angle = 2 * Math.Atan2(Math.Sqrt(haversine), Math.Sqrt(1 - haversine));
        return new DistanceValue(angle * EarthRadiusKM);
    }

    public static AreaValue CalculateOverlapArea(Coordinate c1, Coordinate c2) =>
        CalculateOverlapArea(c1, c2, CalculateDistance(c1, c2));

    /// <summary>The area that the accuracy circles of two fixes share.</summary>
    public static AreaValue CalculateOverlapArea(Coordinate c1, Coordinate c2, DistanceValue preCalculatedDistance)
    {
        var r1 = Math.Abs((double)c1.Accuracy.Kilometers);
        var r2 = Math.Abs((double)c2.Accuracy.Kilometers);
        var d = Math.Abs((double)preCalculatedDistance.Kilometers);
        // Circles that lie apart or just touch share nothing.
        if (r1 + r2 <= d)
            return default;
        // One circle lies inside the other, so the smaller is shared whole. With radii of 10 m and
        // 30 m and 15 m between the centres, 30 - 10 >= 15 holds. Past these tests d, r1 and r2
        // are above zero, which the divisions below need.
        if (r2 - r1 >= d)
            return c1.AreaOfUncertainty;
        if (r1 - r2 >= d)
            return c2.AreaOfUncertainty;

        // Two circle sectors less the kite between the centres and the crossing points. For radii
        // of 1 km and centres 1 km apart that is 1.0472 + 1.0472 - 0.8660, about 1.2284 square
        // kilometres.
        var lens = r2 * r2 * Math.Acos((d * d + r2 * r2 - r1 * r1) / (2 * d * r2))
            + r1 * r1 * Math.Acos((d * d + r1 * r1 - r2 * r2) / (2 * d * r1))
            - 0.5 * Math.Sqrt((r1 + r2 - d) * (d + r2 - r1) * (d + r1 - r2) * (d + r1 + r2));
        // Square kilometres to square metres.
        return new AreaValue(lens * 1_000_000);
    }

    /// <summary>
    /// The &amp;&amp; terms bind first: either all fields match or both fixes are invalid.
    /// </summary>
    public bool Equals(Coordinate other) =>
        Latitude == other.Latitude && Longitude == other.Longitude && DeviceSpeed == other.DeviceSpeed
            && Accuracy == other.Accuracy && TimeAtUpdate == other.TimeAtUpdate && Provider == other.Provider
            && IsMocked == other.IsMocked
        || !IsValid && !other.IsValid;

    public override bool Equals(object? obj) => obj is Coordinate other && Equals(other);

    /// <summary>
    /// Must agree with Equals, so angles are hashed by their rounded value and invalid fixes share
    /// one hash.
    /// </summary>
    public override int GetHashCode() => IsValid
        ? HashCode.Combine(Hundredths(Latitude), Hundredths(Longitude), DeviceSpeed, Accuracy, TimeAtUpdate, Provider, IsMocked)
        : invalidHash;

    /// <summary>The rounded value that angle equality compares.</summary>
    private static uint Hundredths(AngleValue angle) => AngleValue.BoundedDegreeHundredths(angle.Degrees);

    public static bool operator ==(Coordinate a, Coordinate b) => a.Equals(b);
    public static bool operator !=(Coordinate a, Coordinate b) => !a.Equals(b);
}
