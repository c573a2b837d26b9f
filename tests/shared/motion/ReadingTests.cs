/*
 * Checks the value types that carry readings: Coordinate for GPS fixes and StepCount for the step
 * counter. Fix builds coordinates that differ only in what a test needs. The tests cover validity,
 * equality with matching hash codes, distances and overlaps, and the way through JSON.
 */
namespace OskelShared.Tests;

public class ReadingTests
{
    private static readonly DateTimeOffset noon = new(2026, 5, 4, 14, 0, 0, TimeSpan.FromHours(2));

    private static Coordinate Fix(double latitude, double longitude, float accuracyMeters = 10, string provider = "gps") => new(
        AngleValue.FromDegrees(latitude), AngleValue.FromDegrees(longitude), default, new DistanceValue(accuracyMeters / 1000), noon, provider, false);

    [Fact]
    public void Invalid_fixes_are_all_the_same()
    {
        // A latitude of -181 is out of range, and then the other fields play no part in equality.
        var other = Fix(-181, 12, provider: "network");

        Assert.False(Coordinate.Invalid.IsValid);
        Assert.True(Coordinate.Invalid == other);
        Assert.Equal(Coordinate.Invalid.GetHashCode(), other.GetHashCode());
        Assert.True(Fix(47.1, 178.98).IsValid);
    }

    [Fact]
    public void Fixes_within_a_hundredth_of_a_degree_are_equal()
    {
        // To two decimals both are 47.10 and 8.20, despite lying some 35 metres apart.
        var (here, near) = (Fix(47.1012, 8.2034), Fix(47.1015, 8.2036));

        Assert.Equal(here, near);
        Assert.Equal(here.GetHashCode(), near.GetHashCode());
        Assert.NotEqual(here, Fix(47.12, 8.2034));
    }

    /// <summary>
    /// The lens is empty at 10 + 10 = 20 and the whole small circle, 9π, when 3 + 5 is less than
    /// 10.
    /// </summary>
    [Theory]
    [InlineData(10, 10, 20, 0)]        // they touch
    [InlineData(10, 3, 5, 28.27)]      // one inside the other
    [InlineData(3, 10, 5, 28.27)]
    [InlineData(10, 10, 10, 122.84)]   // each through the other's centre
    public void Circles_of_accuracy_overlap(float first, float second, float metersApart, double squareMeters) =>
        Assert.Equal(
            squareMeters,
            Coordinate.CalculateOverlapArea(Fix(0, 0, first), Fix(0, 0, second), new DistanceValue(metersApart / 1000)).SquareMeters,
            0.1);

    [Fact]
    public void Distance_follows_the_globe() =>
        Assert.Equal(1.112, Coordinate.CalculateDistance(Fix(47, 8), Fix(47.01, 8)).Kilometers, 0.002);

    [Fact]
    public void A_step_reading_keeps_its_moment_on_the_wire()
    {
        var reading = new StepCount(812, noon);

        var read = BaseJsonObject.FromJson<StepCount>(Newtonsoft.Json.JsonConvert.SerializeObject(reading));

        // DateTimeOffset equality compares the instant alone, so 14:00 at +2 equals 12:00 UTC and
        // the offset is checked separately.
        Assert.Equal((812, noon, TimeSpan.Zero), (read.Count, read.Timestamp, read.Timestamp.Offset));
        Assert.Equal(8 * 0.762f, StepCount.CalculateDistance(reading, new StepCount(804, noon), new DistanceValue(0.000762f)).Meters, 0.001);
    }
}
