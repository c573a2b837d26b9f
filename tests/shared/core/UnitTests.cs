/*
 * Fixes the arithmetic of the pace, distance, angle and area values, including their behaviour at
 * zero, NaN, infinity and range ends. Many expectations are exact floats, so a change in the order
 * of operations, in a conversion factor or in the step where a double is narrowed can break them.
 * The JSON tests go through the nested Leg class, which applies one converter to a plain and a
 * nullable distance.
 */
using Newtonsoft.Json;

namespace OskelShared.Tests;

public class UnitTests
{
    /// <summary>
    /// Minutes are 60 divided by the speed, so 0.01 km/h gives 6000. Slower and negative speeds
    /// give 0 instead of a huge or negative time, and infinity divides down to 0.
    /// </summary>
    [Theory]
    [InlineData(0.0099f, 0f)]
    [InlineData(0.01f, 6000f)]
    [InlineData(10f, 6f)]
    [InlineData(-5f, 0f)]
    [InlineData(float.PositiveInfinity, 0f)]
    public void A_speed_inverts_to_minutes_above_a_floor(float speed, float minutes) =>
        Assert.Equal(minutes, new PaceValue(speed).TotalMinutesPerKilometer);

    /// <summary>
    /// At 11 km/h a kilometre takes 5.4545 minutes; the fraction is 27.27 seconds, which is cut to
    /// 27.
    /// </summary>
    [Theory]
    [InlineData(10f, 6, 0)]
    [InlineData(11f, 5, 27)]
    [InlineData(12f, 5, 0)]
    [InlineData(0.009f, 0, 0)]
    public void A_pace_reads_as_minutes_and_seconds(float speed, int minutes, int seconds) =>
        Assert.Equal((minutes, seconds), new PaceValue(speed).MinutesAndSecondsPerKilometer);

    [Fact]
    public void Paces_convert_bit_for_bit()
    {
        // The floor applies to the converted speed: 0.016 km/h is about 0.0099 mph, just under
        // 0.01, so the result is 0.
        Assert.Equal(0, new PaceValue(0.016f).TotalMinutesPerMile);
        Assert.Equal(12.070049f, PaceValue.FromMinutesAndSecondsPerMile(8, 0).KilometersPerHour);
        Assert.Equal(0, SpecialUnitConversions.MinutesPerMileToKph(0.005f));
        // The long factors here and in the next line are the floats 1.60934 and 3.6 widened to
        // double. Multiplying by the decimal constants instead could change the last bit.
        Assert.Equal((float)(10 * 1.609339952468872), PaceValue.FromMilesPerHour(10d).KilometersPerHour);
        Assert.Equal((float)(3 * 3.5999999046325684), PaceValue.FromMetersPerSecond(3d).KilometersPerHour);
        Assert.Equal(TimeSpan.FromMinutes(6), PaceValue.FromKilometersPerHour(10).TimePerKilometer);
        Assert.Equal("12.5km/h", new PaceValue(12.5f).ToString());
        Assert.Equal("0.3333333km/h", (new PaceValue(1f) / 3).ToString());
    }

    [Fact]
    public void A_pace_is_never_NaN_but_a_distance_may_be()
    {
        // A pace turns NaN into zero on construction, which also covers 0 / 0 below. Infinity is
        // kept, and a distance keeps its NaN.
        Assert.Equal(PaceValue.Zero, new PaceValue(double.NaN));
        Assert.Equal(PaceValue.Zero, PaceValue.Zero / 0);
        Assert.Equal(float.PositiveInfinity, (new DistanceValue(1f) / TimeSpan.Zero).KilometersPerHour);
        Assert.Equal(PaceValue.Zero, DistanceValue.Zero / TimeSpan.Zero);
        Assert.True(float.IsNaN((DistanceValue.Zero / 0).Kilometers));
    }

    [Fact]
    public void Paces_average_in_order()
    {
        Assert.Equal(PaceValue.Zero, SpecialUnitConversions.AveragePace([]));
        // The mean is taken over speeds, not over minutes per kilometre, which would give about
        // 10.91 here. An empty list yields zero rather than an exception.
        Assert.Equal(new PaceValue(11f), SpecialUnitConversions.AveragePace([new(10f), new(12f)]));
    }

    [Theory]
    [InlineData(4.99f, false)]
    [InlineData(5f, true)]
    [InlineData(10f, true)]
    [InlineData(10.01f, false)]
    public void A_range_includes_its_ends(float pace, bool isInside) =>
        Assert.Equal(isInside, new PaceRange(new(5f), new(10f)).IsValueInRange(new(pace)));

    [Fact]
    public void Distances_convert_between_units()
    {
        Assert.Equal((1.60934f, 1f), (DistanceValue.FromMiles(1).Kilometers, DistanceValue.FromMiles(1).Miles));
        Assert.Equal(0.5f, DistanceValue.FromMeters(500).Kilometers);
        Assert.Equal(new DistanceValue(5f), new PaceValue(10f) * TimeSpan.FromMinutes(30));
        // The unit name is case-sensitive: "Miles" multiplies by the float 0.6213712 widened to
        // double, while "miles" is not recognised and returns the kilometres unchanged.
        Assert.Equal(6.213712096214294, DistanceExtensions.GetDistanceInPreferredUnits(10, "Miles"));
        Assert.Equal(10, DistanceExtensions.GetDistanceInPreferredUnits(10, "miles"));
    }

    public class Leg
    {
        [JsonConverter(typeof(DistanceValueJsonConverter))] public DistanceValue Length;
        [JsonConverter(typeof(DistanceValueJsonConverter))] public DistanceValue? Rest;
    }

    /// <summary>
    /// The last number exceeds the range of a long, so Json.NET delivers it as a BigInteger, which
    /// the converter has to accept as well.
    /// </summary>
    [Theory]
    [InlineData("4.2", 4.2f)]
    [InlineData("\"4.2\"", 4.2f)]
    [InlineData("4", 4f)]
    [InlineData("100000000000000000000", 1e20f)]
    public void A_bare_distance_reads_from_any_number(string json, float kilometers)
    {
        var leg = JsonConvert.DeserializeObject<Leg>($$"""{ "Length": {{json}}, "Rest": null }""")!;
        Assert.Equal((kilometers, null), (leg.Length.Kilometers, leg.Rest));
    }

    [Fact]
    public void A_bare_distance_is_written_as_a_number() =>
        Assert.Equal("""{"Length":4.2,"Rest":null}""", JsonConvert.SerializeObject(new Leg { Length = new(4.2f) }));

    /// <summary>
    /// Null is refused for Length, which is not nullable, though the same converter accepts it for
    /// Rest.
    /// </summary>
    [Theory]
    [InlineData("true", "Unexpected token parsing distance value. Expected Float, Integer, or String. Got Boolean.")]
    [InlineData("\"far\"", "Cannot convert invalid value to OskelShared.Package.Utils.DistanceValue.")]
    [InlineData("null", "Cannot convert null value to Nullable.")]
    public void Anything_else_is_no_distance(string json, string message) =>
        Assert.Equal(message, Assert.Throws<JsonSerializationException>(() => JsonConvert.DeserializeObject<Leg>($$"""{ "Length": {{json}} }""")).Message);

    /// <summary>
    /// Hundredths are cut towards zero before the turn is folded. So -0.5 becomes -50 and then
    /// 36,000 - 50 = 35,950, while -359.99 is stored as slightly less in size, is cut to -35,998
    /// and ends at 2 rather than 1.
    /// </summary>
    [Theory]
    [InlineData(0.009f, 0)]
    [InlineData(-0.009f, 0)]
    [InlineData(360f, 0)]
    [InlineData(720.01f, 1)]
    [InlineData(-0.5f, 35_950)]
    [InlineData(-359.99f, 2)]
    public void Degrees_fold_into_one_turn_of_hundredths(float degrees, uint hundredths) =>
        Assert.Equal(hundredths, AngleValue.BoundedDegreeHundredths(degrees));

    [Fact]
    public void Angles_of_one_direction_are_equal_but_not_the_same()
    {
        var turn = AngleValue.FromRadians(2 * Math.PI);
        Assert.True(AngleValue.Zero == turn);
        // The operators compare folded hundredths, but Equals(object) tells a full turn from zero,
        // so the two must not be swapped for one another.
        Assert.False(AngleValue.Zero.Equals((object)turn));
        // Both angles are cut to 1000 hundredths, whereas 10.011 becomes 1001.
        Assert.True(AngleValue.FromDegrees(10.001f) == AngleValue.FromDegrees(10.009f));
        Assert.True(AngleValue.FromDegrees(10.009f) != AngleValue.FromDegrees(10.011f));
        Assert.Equal(180, AngleValue.FromDegrees(180).Degrees);
    }

    [Fact]
    public void An_area_has_the_side_of_its_square()
    {
        Assert.Equal(new DistanceValue(1f), AreaValue.FromSquareKilometers(1).SquareRoot);
        Assert.True(float.IsNaN(new AreaValue(-1f).SquareRoot.Kilometers));
    }
}
