/*
 * Measures what it costs to read a battle value, in memory and in time. Both tests take their
 * values from Typical and read them through Measure in the context of an equipped skill, so that
 * values about the character or the team have something to refer to. The memory test is an
 * ordinary check, while the table of costs runs only on request.
 */
using System.Diagnostics;

namespace OskelShared.Tests;

/// <summary>Run the table with <c>-explicit only -class "*ValueBenchmarks" -showLiveOutput</c>.</summary>
public sealed class ValueBenchmarks(ITestOutputHelper output) : BattleTest
{
    private const int Reads = 10_000;

    /// <summary>Typical battle values. The last column is null when a read must not allocate, else it may allocate one result.</summary>
    public static TheoryData<string, IValue, IValue?> Typical
    {
        get
        {
            var score = new VariableDefinition { Id = "score", StartingValue = Int(3) };
            var number = new FloatValue(1);
            // An answer in the last column only marks that a result may be allocated; its number
            // is not used. The choice has no second value, so its condition must hold or the read
            // throws.
            return new()
            {
                { "literal", number, null },
                { "variable", new VariableCurrentValue(score), null },
                { "event parameter", new DamageAmount(), null },
                { "table by gear level", new ValueBasedOnGearLevel([new(1, number), new(5, number), new(10, number)], null), null },
                { "health", new ThisCharactersHealthValue(), number },
                { "team's health", new TeamHealthValue(), number },
                { "choice", new ConditionalValueProvider(new ValueComparisonCondition { FirstValue = number, SecondValue = number }, number, null), null },
                { "sum", new MathValue(number, ValueOperation.Add, number), number },
                { "random number", new RandomIntValue(1, 6), number },
            };
        }
    }

    [Theory, MemberData(nameof(Typical))]
    public void Reading_a_value_takes_no_more_memory_than_its_answer(string name, IValue value, IValue? answer)
    {
        var skill = Equip(Player, new Skill());
        var size = answer == null ? 0 : Measure(() => new FloatValue()).Bytes;
        // Compares for equality, so a read that takes less than expected fails as well.
        Assert.True(size == Measure(() => value.ProvideIn(skill)).Bytes, name);
    }

    [Fact(Explicit = true)]
    public void Cost_of_reading()
    {
        var skill = Equip(Player, new Skill());
        output.WriteLine($"{"value",-20} {"ns",6} {"bytes",6}");
        foreach (var (name, value, _) in Typical.Select(row => row.Data))
        {
            // Other work on the machine can only slow a round down, so the fastest of 200 comes
            // closest to the true cost.
            var best = Enumerable.Range(0, 200).Select(_ => Measure(() => value.ProvideIn(skill))).MinBy(run => run.Time);
            output.WriteLine($"{name,-20} {best.Time.TotalNanoseconds / Reads,6:0.0} {best.Bytes,6}");
        }
    }

    private static (long Bytes, TimeSpan Time) Measure(Func<IValue?> read)
    {
        // One read ahead keeps the cost of first use out of the figures.
        read();
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Reads; i++)
            read();
        var time = Stopwatch.GetElapsedTime(start);
        // The whole division drops small strays: 240,000 bytes over 10,000 reads give 24, and
        // fewer than 10,000 bytes in total give 0. Only this thread's allocations count, while the
        // time is for all the reads together.
        return ((GC.GetAllocatedBytesForCurrentThread() - bytes) / Reads, time);
    }
}
