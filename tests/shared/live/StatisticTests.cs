/*
 * Checks how statistics are formatted, how long they are kept, and which default values a custom
 * action parameter accepts.
 */
namespace OskelShared.Tests;

public class StatisticTests
{
    /// <summary>
    /// A pace is minutes per unit of distance, worked out as 60 divided by the speed: 60 / 9 is
    /// 6.67 minutes, shown as 6'40". A speed of zero has no pace and gives "NA".
    /// </summary>
    [Theory]
    [InlineData(NumericDisplay.Integer, 1234567, "1,234,567")]
    [InlineData(NumericDisplay.Integer, 0, "0")]
    [InlineData(NumericDisplay.Floating, 3.14159, "3.14")]
    [InlineData(NumericDisplay.Pace, 12, "5'00\"")]
    [InlineData(NumericDisplay.Pace, 9, "6'40\"")]
    [InlineData(NumericDisplay.Pace, 0.5, "120'00\"")]
    [InlineData(NumericDisplay.Pace, 0, "NA")]
    public void A_statistic_is_shown_in_its_own_way(NumericDisplay style, double value, string text) =>
        Assert.Equal(text, new StatisticDisplay { DisplayStyle = style }.ToString(value));

    /// <summary>
    /// 12 km/h is 5 minutes per kilometre and about 8.047 per mile. The remaining 2.8 seconds are
    /// cut to 2, not rounded up.
    /// </summary>
    [Fact]
    public void A_pace_follows_the_players_unit() =>
        Assert.Equal("8'02\"", new StatisticDisplay { DisplayStyle = NumericDisplay.Pace }.ToStringPreferredUnit(12, "Miles"));

    /// <summary>
    /// An expiry time alone has no effect: without the flag the lifetime is -1. With it, 36 hours
    /// become 129600 seconds.
    /// </summary>
    [Theory]
    [InlineData(""" "expiryTime": { "Hours": 36 } """, -1)]
    [InlineData(""" "StatisticsExpireAfterSomeAmountOfTime": true, "expiryTime": { "Hours": 36 } """, 36 * 3600)]
    public void Statistics_live_as_long_as_their_content_says(string life, int seconds) =>
        Assert.Equal(seconds, GameContent.Store.Read<StatisticDefinition>($$"""{ "$type": "StatisticDefinition", {{life}} }""").TtlSeconds);

    [Fact]
    public void A_parameter_starts_with_a_value_that_lasts()
    {
        // A number is classed under the numeric interface, not its own type, and null has a type
        // of its own. An untouched parameter must already be valid.
        Assert.Equal(typeof(INumericValue), new GameEventCustomActionParameter { DefaultValue = new FloatValue(1) }.ParameterBaseType);
        Assert.Equal(typeof(NullValue), new GameEventCustomActionParameter { DefaultValue = null }.ParameterBaseType);
        Assert.True(new GameEventCustomActionParameter().IsAllowedParameterType(out _, out _));

        Assert.False(new GameEventCustomActionParameter { DefaultValue = new ColorValue() }.IsAllowedParameterType(out var message, out var kind));
        // Just the beginning is compared, so the list of allowed types can change without breaking
        // the test.
        Assert.StartsWith("DefaultValue must be one of the following types:\n\t\u2022 ", message);
        Assert.Equal(MessageKind.Error, kind);
    }
}
