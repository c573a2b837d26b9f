/*
 * Compares the time of a typed JSON round trip with that of plain Json.NET for the same record.
 * Rounds alternate between both sides, and the median of the per-round ratios must not exceed 2.
 * The absolute times are only printed, as they depend on the machine.
 */
using System.Diagnostics;
using Newtonsoft.Json;

namespace OskelShared.Tests;

/// <summary>Run with <c>-explicit only</c>: the ratio needs a quiet machine.</summary>
public sealed class TypedJsonBenchmark(ITestOutputHelper output) : IDisposable
{
    private const int WarmUpRounds = 40;
    private const int Rounds = 41;
    private const int RecordsPerRound = 200;

    private readonly TestContent content = new();

    public void Dispose() => content.Dispose();

    [Theory(Explicit = true)]
    [InlineData(typeof(BattleRunStatusDetail))]
    [InlineData(typeof(MotionTrackerUpdateResult))]
    [InlineData(typeof(PlayerListDetail))]
    public void A_typed_record_takes_at_most_twice_the_time_of_the_plain_library(Type type)
    {
        var record = new RecordFiller().Make(type);
        double[] typed = new double[Rounds], plain = new double[Rounds], ratios = new double[Rounds];
        // Negative rounds run both sides without storing a result, so that JIT compilation and
        // filled caches don't distort the 41 measured rounds.
        for (var i = -WarmUpRounds; i < Rounds; i++)
        {
            var plainTime = Time(() => JsonConvert.DeserializeObject(JsonConvert.SerializeObject(record), type));
            var typedTime = Time(() => BaseJsonObject.FromTypedJson(BaseJsonObject.ToTypedJson(record)));
            if (i >= 0)
                (plain[i], typed[i], ratios[i]) = (plainTime, typedTime, typedTime / plainTime);
        }

        // The ratio is taken per round, so that a load spike affects both sides.
        var ratio = Median(ratios);
        output.WriteLine($"{type.Name}: typed {Median(typed):0.0} µs, plain {Median(plain):0.0} µs, ratio {ratio:0.00}.");
        Assert.InRange(ratio, 0, 2);
    }

    private static double Time(Action action)
    {
        var started = Stopwatch.GetTimestamp();
        // One round trip is too short to time well, so 200 are timed together and the mean is
        // returned in microseconds.
        for (var i = 0; i < RecordsPerRound; i++)
            action();
        return Stopwatch.GetElapsedTime(started).TotalMicroseconds / RecordsPerRound;
    }

    /// <summary>
    /// Rounds must stay odd for this index to be the exact middle: with 41 times it is 20, with 20
    /// times on either side.
    /// </summary>
    private static double Median(double[] times) => times.Order().ElementAt(Rounds / 2);
}
