/*
 * Checks how trace calls become log entries. The trace writes and an EngineLogTail, created
 * beforehand, collects the entries, whose texts are compared whole, so prefix, context names,
 * details and line breaks are all part of the expectation.
 */
namespace OskelShared.Tests;

public sealed class TracelogTests : IDisposable
{
    private readonly EngineLogTail log = new();
    private readonly EngineTracelog trace = new();

    public void Dispose() => log.Dispose();

    private IEnumerable<string> Lines => log.Entries.Select(entry => entry.Text);

    [Fact]
    public void The_tracelog_holder_stays_a_null_object()
    {
        // The assignment has no visible effect: the holder still returns the null object, whose
        // decisions get id 0.
        Tracelog.Current = trace;
        Assert.IsType<NullTracelog>(Tracelog.Current);
        Assert.Equal(0, Tracelog.Current.StartDecision("Who?"));
    }

    [Fact]
    public void A_line_tells_its_contexts_and_their_innermost_details()
    {
        var outer = trace.StartNewContext("A", [new("k", 1), new("m", 2)]);
        trace.StartNewContext("B", [new("k", 3)]);
        trace.Log("Skill {SkillId} is in the {SkillState} state.", "s1", LogKind.Log);
        // Disposing the handle that was returned for A ends the innermost context, B. The next
        // line therefore still names A, and k falls back from B's 3 to A's 1, while m was
        // inherited from A throughout.
        outer.Dispose();
        trace.Log("Done {x");

        Assert.Equal(
            ["[SIMULATION] A B Skill {SkillId:s1} is in the {SkillState:Log} state.\n\tk=3\n\tm=2", "[SIMULATION] A Done {x\n\tk=1\n\tm=2"],
            Lines);
    }

    [Fact]
    public void A_decision_is_one_entry()
    {
        var id = trace.StartDecision("Go {Where}?", "home");
        trace.AddDecisionExplanation(id, "It is {Time}.", "late");
        trace.EndDecision(id);
        // Ending the same decision again writes nothing, whereas an explanation for the unknown id
        // 42 opens a substitute entry that its own end then writes.
        trace.EndDecision(id);
        trace.AddDecisionExplanation(42, "X");
        trace.EndDecision(42);

        Assert.Equal(
            [
                $"[SIMULATION] Go {{Where:home}}?{Environment.NewLine}\tIt is {{Time:late}}.",
                $"[SIMULATION] (No initial decision found with id 42){Environment.NewLine}\tX",
            ],
            Lines);
    }

    [Fact]
    public void Ending_a_context_too_many_forgets_the_decisions()
    {
        var id = trace.StartDecision("Go?");
        // No context is open here, and this surplus end drops the pending decision, so ending it
        // leaves the log empty.
        trace.EndCurrentContext();
        trace.EndDecision(id);
        Assert.Empty(Lines);
    }

    [Theory]
    [InlineData("no hole", "no hole")]
    [InlineData("{a} and {b} and {c}", "{a:1} and {b:2} and {c}")]
    [InlineData("{a} to {b", "{a:1} to {b")]
    public void Placeholders_are_filled_in_order(string template, string text) => Assert.Equal(text, EngineTracelog.NamedFormatString(template, [1, 2]));
}
