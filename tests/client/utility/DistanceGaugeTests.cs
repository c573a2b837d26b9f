/*
 * Checks how DistanceGauge turns distance, speed and pace into text for the unit the player
 * prefers. The PlayerController is handed to TestGame, and the unit is set on it before a gauge is
 * built.
 */
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

public sealed class DistanceGaugeTests : IDisposable
{
    private readonly PlayerController player = new() { PreferredMeasurement = Units.Kilometers };
    private readonly TestGame game;

    public DistanceGaugeTests() => game = new(player);

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(Units.Kilometers, "10.00 Km", "KM", "KPM", "03'20''")]
    [InlineData(Units.Miles, "6.21 Mi", "MI", "MPH", "05'21''")]
    public void A_finished_run_reads_in_the_player_s_unit(Units unit, string distance, string suffix, string speed, string pace)
    {
        player.PreferredMeasurement = unit;

        // At 18 km per hour a kilometre takes 60 / 18 = 3.33 minutes, or 3'20''. A mile takes
        // 1.609 times as long, 5.364 minutes, and its 21.9 seconds are cut to 21.
        var gauge = new DistanceGauge(new DistanceValue(10f), 18);

        Assert.Equal(
            (distance, suffix, speed, pace),
            (gauge.DistanceWithSuffix, gauge.DistanceSuffixCapitialized, gauge.SpeedPerHourSuffix, gauge.AveragePaceWithQuotes));
    }

    /// <summary>
    /// The quoted pace stops at 99'59'', while the suffixed one carries into hours: 77.1 minutes
    /// read 77'06'' and 01:17:06.
    /// </summary>
    [Theory]
    [InlineData(5.5f, "05'30''", "00:05:30<size=50%>/Km</size>")]
    [InlineData(77.1f, "77'06''", "01:17:06<size=50%>/Km</size>")]
    [InlineData(600f, "99'59''", "10:00:00<size=50%>/Km</size>")]
    [InlineData(0f, "00'00''", "00:00:00<size=50%>/Km</size>")]
    public void A_pace_reads_in_minutes_and_seconds(float minutes, string quoted, string suffixed)
    {
        var gauge = new DistanceGauge(minutes);

        Assert.Equal(("0.00", quoted, suffixed), (gauge.DistanceShort, gauge.PaceWithQuotes, gauge.PaceWithQuotesAndSuffix));
    }

    [Fact]
    public void A_speed_that_was_never_given_reads_as_standing_still_and_is_reported()
    {
        using var log = new EngineLogTail();
        // This constructor sets no display pace, so reading it gives zeros and logs exactly one
        // message.
        var gauge = new DistanceGauge(new DistanceValue(5f), 10);

        Assert.Equal("00'00''", gauge.DisplayPaceWithQuotes);
        Assert.Contains("This DistanceGauge hasn't been constructed with display pace information!", Assert.Single(log.Texts));
    }
}
