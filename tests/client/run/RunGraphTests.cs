/*
 * Tests how run graphs pass signals, read values and use variables. Each test describes a small
 * graph as nodes and wires on a GraphBench, starts it and steps it, then reads the logged texts
 * from Told or the variables. A timer node mostly supplies the signal, and logger nodes make its
 * path visible. Values that a VariableNode reads must be set after Start, which clears them.
 */
using Trailvex.Client.Run;

namespace Trailvex.Client.Tests;

public sealed class RunGraphTests : IDisposable
{
    /// <summary>
    /// Settings for a timer that gives one signal: it is due after 1 s, so one step of 1 s sets it
    /// off, and it then disables itself.
    /// </summary>
    private const string Once = "\"Time\": 1, \"Disable\": true";

    private readonly GraphBench bench = new();

    public void Dispose() => bench.Dispose();

    [Fact]
    public void A_start_clears_the_variables_that_the_graph_names_and_leaves_constants()
    {
        bench
            .Variable("Speed", "FloatVariable", "\"runtimeValue\": 12.5")
            .Variable("Hero", "StringVariable", "\"isStatic\": true, \"staticValue\": \"Wren\"")
            .Node("read", "VariableNode", "\"Purpose\": \"Float\", \"Float\": { \"Variable\": \"Speed\" }")
            .Node("write", "ModifyVariable", "\"Purpose\": \"String\", \"String\": { \"Variable\": \"Hero\" }")
            .Start();

        // Speed falls from 12.5 to 0, while Hero is static and keeps its value.
        Assert.Equal((0, "Wren"), (bench.Get<FloatVariable>("Speed").RuntimeValue, bench.Get<StringVariable>("Hero").StaticValue));
    }

    [Fact]
    public void A_signal_runs_one_branch_to_its_end_before_the_next()
    {
        bench.Node("tick", "OnTimerNode", Once).Logger("a", "b", "c").Wire("tick.Output -> a.Input", "tick.Output -> b.Input", "a.Output -> c.Input").Start();

        bench.Step(1);

        // The signal goes from a on to c before the timer's second wire reaches b. Going level by
        // level would give a, b, c.
        Assert.Equal(["a", "c", "b"], bench.Told);
    }

    [Fact]
    public void Signals_that_run_in_a_circle_end_and_the_next_one_passes_again()
    {
        // Each pass through a leads to two more, to b and to a itself, and b leads back to a. The
        // passes multiply with depth, so a limit on depth alone would not end them in reasonable
        // time.
        bench.Node("tick", "OnTimerNode", "\"Time\": 1, \"Restart\": true").Logger("a", "b")
            .Wire("tick.Output -> a.Input", "a.Output -> b.Input", "a.Output -> a.Input", "b.Output -> a.Input").Start();

        bench.Step(1, frames: 2);

        // One message per frame shows that the second signal gets a fresh allowance instead of
        // being blocked by the first.
        Assert.Equal(2, bench.Told.Count(text => text.Contains("run in a circle")));
        Assert.InRange(bench.Told.Count, 1000, 4100);
    }

    [Fact]
    public void A_cyclic_value_is_logged_and_the_signal_continues()
    {
        // To work out Result the node needs A, which is wired to Result again.
        bench.Node("tick", "OnTimerNode", Once).Node("sum", "MathNode", "\"B\": 1").Logger("after")
            .Wire("tick.Output -> sum.Input", "sum.Result -> sum.A", "sum.Output -> after.Input").Start();

        bench.Step(1);

        Assert.Contains(bench.Told, text => text.Contains("values of the graph Graph run in a circle"));
        // The error costs only the value; the signal still leaves through Output. A division by
        // zero, in contrast, stops it.
        Assert.Equal("after", bench.Told[^1]);
    }

    /// <summary>
    /// The first signal comes in step 6, so a step lasts 3 s / 6 = 0.5 s. Restart counts another 3
    /// s to step 12, Disable ends it after one signal, and with neither it fires in every step once
    /// the time is up.
    /// </summary>
    [Theory]
    [InlineData("\"Restart\": true", "6 12")]
    [InlineData("\"Disable\": true", "6")]
    [InlineData("\"Disable\": false", "6 7 8 9 10 11 12")]
    public void A_timer_starts_over_stops_or_goes_on_firing(string then, string expected)
    {
        bench.Node("tick", "OnTimerNode", "\"Time\": 3, " + then).Logger("fired").Wire("tick.Output -> fired.Input").Start();

        Assert.Equal(expected, string.Join(' ', StepsThatTell("fired", 12)));
    }

    [Theory]
    [InlineData(true, 6)]
    [InlineData(false, 1)]
    public void A_timer_counts_again_once_it_is_enabled_again(bool resets, int expected)
    {
        bench.Variable("On", "BoolVariable")
            .Node("on", "VariableNode", "\"Purpose\": \"Boolean\", \"Boolean\": { \"Variable\": \"On\" }")
            .Node("tick", "OnTimerNode", $"\"Time\": 3, \"Disable\": true, \"ReEnable\": true, \"ResetTimer\": {(resets ? "true" : "false")}")
            .Logger("fired").Wire("on.BooleanOutput -> tick.isEnabled", "tick.Output -> fired.Input").Start();
        var isOn = bench.Get<BoolVariable>("On");
        // These 8 steps last 4 s, more than the timer needs. It still takes 6 steps after being
        // enabled, so time doesn't count while it is off.
        Assert.Empty(StepsThatTell("fired", 8));

        isOn.RuntimeValue = true;
        Assert.Equal([6], StepsThatTell("fired", 8));
        isOn.RuntimeValue = false;
        Assert.Empty(StepsThatTell("fired", 8));
        isOn.RuntimeValue = true;

        // Without ResetTimer the 3 s already counted remain, and the timer fires in its first
        // step. With it, all 6 steps are needed again.
        Assert.Equal([expected], StepsThatTell("fired", 8));
    }

    [Fact]
    public void A_timer_ignores_an_integer_time_unless_it_is_converted()
    {
        bench.Variable("Count", "IntVariable")
            .Node("count", "VariableNode", "\"Purpose\": \"Integer\", \"Integer\": { \"Variable\": \"Count\" }")
            .Node("number", "MathNode").Logger("at once", "later")
            .Node("raw", "OnTimerNode", "\"Disable\": true").Node("converted", "OnTimerNode", "\"Disable\": true")
            .Wire("count.IntegerOutput -> raw.Time", "count.IntegerOutput -> number.A", "number.Result -> converted.Time")
            .Wire("raw.Output -> at once.Input", "converted.Output -> later.Input").Start();
        // The raw timer doesn't take the integer, keeps a time of 0 and fires in the first step.
        // The math node passes the 1 on in a form that the other accepts, and 1 s is two steps of
        // 0.5 s.
        bench.Get<IntVariable>("Count").RuntimeValue = 1;

        bench.Step();
        Assert.Equal(["at once"], bench.Told);
        bench.Step();
        Assert.Equal(["at once", "later"], bench.Told);
    }

    [Fact]
    public void A_change_of_a_variable_tells_both_values()
    {
        bench.Variable("Speed", "FloatVariable", "\"runtimeValue\": 1")
            .Node("changed", "OnVariableChanged", "\"Purpose\": \"Float\", \"Float\": { \"Variable\": \"Speed\" }")
            .Node("tell", "LoggerNode", "\"Message\": \"{0} then {1}\"")
            .Wire("changed.PreviousFloatOutput -> tell.LogParams 0", "changed.NewFloatOutput -> tell.LogParams 1", "changed.Output -> tell.Input").Start();

        // The node must see the old value in one step before it can notice a change. That value is
        // 1, so Start has not cleared this variable, which no VariableNode reads.
        bench.Step();
        bench.Get<FloatVariable>("Speed").RuntimeValue = 2;
        // The second frame shows that one change is told once.
        bench.Step(frames: 2);

        Assert.Equal(["1 then 2"], bench.Told);
    }

    /// <summary>
    /// A null condition is passed over: with All it doesn't prevent a pass, with Any it doesn't
    /// bring one. An empty list fails even with All. GreaterThan is strict, so 8 against 8 fails. A
    /// text argument that names a variable stands for its value: Limit is 7 and Friend is "Tobi",
    /// whereas "Wren" names none and is compared as text.
    /// </summary>
    [Theory]
    [InlineData("All", """[null, { "Target": "On", "Method": "IsTrue" }]""", "pass")]
    [InlineData("All", """[{ "Target": "On", "Method": "IsTrue" }, { "Target": "Speed", "Method": "GreaterThan", "Argument": 8 }]""", "fail")]
    [InlineData("Any", """[{ "Target": "On", "Method": "IsFalse" }, { "Target": "Speed", "Method": "EqualToo", "Argument": 8 }]""", "pass")]
    [InlineData("Any", """[{ "Target": "Speed", "Method": "GreaterThan", "Argument": "Limit" }]""", "pass")]
    [InlineData("Any", """[{ "Target": "Name", "Method": "EqualToo", "Argument": "Wren" }]""", "pass")]
    [InlineData("Any", """[{ "Target": "Name", "Method": "EqualToo", "Argument": "Friend" }]""", "fail")]
    [InlineData("Any", "[null]", "fail")]
    [InlineData("All", "[null]", "pass")]
    [InlineData("All", "[]", "fail")]
    public void Conditions_choose_the_pass_or_fail_output(string operation, string conditions, string way)
    {
        bench.Variable("On", "BoolVariable", "\"runtimeValue\": true").Variable("Speed", "FloatVariable", "\"runtimeValue\": 8")
            .Variable("Limit", "FloatVariable", "\"runtimeValue\": 7").Variable("Name", "StringVariable", "\"runtimeValue\": \"Wren\"")
            .Variable("Friend", "StringVariable", "\"runtimeValue\": \"Tobi\"")
            .Node("tick", "OnTimerNode", Once).Node("test", "ComparerNode", $"\"Operator\": \"{operation}\", \"Conditions\": {conditions}").Logger(
                "pass",
                "fail")
            .Wire("tick.Output -> test.Input", "test.Pass -> pass.Input", "test.Fail -> fail.Input").Start();

        bench.Step(1);

        Assert.Equal([way], bench.Told);
    }

    [Theory]
    [InlineData("Subtract", 5, 3, "2")]
    [InlineData("Divide", 1, 4, "0.25")]
    [InlineData("Round", 7.1, 0.5, "7.1")]
    public void Numbers_are_worked_out_when_somebody_reads_them(string operation, double a, double b, string result)
    {
        Calculate(operation, a, b);

        Assert.Equal([result], bench.Told);
    }

    [Fact]
    public void A_division_by_zero_is_logged_and_stops_the_signal()
    {
        Calculate("Divide", 1, 0);

        // Single also proves that the signal got no further, since the logger behind the math node
        // would have added a second text.
        Assert.StartsWith("Failed to calculate (1/0)", Assert.Single(bench.Told));
    }

    [Theory]
    [InlineData(2.5, 2)]
    [InlineData(3.5, 4)]
    public void Fractions_become_whole_numbers_with_halves_to_even(float value, int written)
    {
        // The float output is wired straight to an integer input, so the conversion happens on the
        // way into the variable. Ordinary rounding up would give 3 for 2.5.
        bench.Variable("Speed", "FloatVariable").Variable("Count", "IntVariable")
            .Node("speed", "VariableNode", "\"Purpose\": \"Float\", \"Float\": { \"Variable\": \"Speed\" }")
            .Node("keep", "ModifyVariable", "\"Purpose\": \"Integer\", \"Integer\": { \"Variable\": \"Count\" }")
            .Node("tick", "OnTimerNode", Once).Wire("speed.FloatOutput -> keep.IntegerInput", "tick.Output -> keep.Input").Start();
        bench.Get<FloatVariable>("Speed").RuntimeValue = value;

        bench.Step(1);

        Assert.Equal(written, bench.Get<IntVariable>("Count").RuntimeValue);
    }

    [Fact]
    public void A_constant_is_not_written_and_the_signal_goes_on()
    {
        bench.Variable("Three", "IntVariable", "\"isStatic\": true, \"staticValue\": 3")
            .Node("keep", "ModifyVariable", "\"Purpose\": \"Integer\", \"Integer\": { \"Variable\": \"Three\" }, \"IntegerInput\": 5")
            .Node("tick", "OnTimerNode", Once).Logger("after").Wire("tick.Output -> keep.Input", "keep.Output -> after.Input").Start();

        bench.Step(1);

        Assert.Equal(["Three is marked as static and cannot be set", "after"], bench.Told);
        // The reference reads the constant, which must still be 3 and not the 5 that the node
        // tried to write.
        Assert.Equal(3, new IntReference { Variable = bench.Get<IntVariable>("Three") }.Value);
    }

    [Fact]
    public void A_sound_marker_fires_its_node_and_toggles_its_state()
    {
        bench.Node("bar", "OnCallbackNode", "\"Callback\": \"bar\", \"SetState\": \"Toggle\", \"State\": true").Node(
            "tell",
            "LoggerNode",
            "\"Message\": \"{0}\"")
            .Wire("bar.State -> tell.LogParams 0", "bar.Output -> tell.Input").Start();

        // The callback is handled within this call, without a step. Only one text appears for two
        // markers, so upper and lower case matter and "Bar" is ignored. The state starts as true
        // and is toggled before the signal leaves, hence False.
        bench.Graph.HandleWwiseEventsOnJobs(["Bar", "bar"]);

        Assert.Equal(["False"], bench.Told);
    }

    [Theory]
    [InlineData("\"Integer\": { \"Variable\": \"Count\" }", "tick.Nowhere -> keep.Input", "there is no output \"tick.Nowhere\"")]
    [InlineData("\"IntegerInput\": 1", "tick.Output -> keep.Input", "The node \"keep\" names no variable.")]
    public void The_content_check_names_missing_ports_and_variables(string settings, string wire, string problem)
    {
        // The graph is checked without being started. Each row has one mistake, and Single makes
        // sure that it isn't reported twice or followed by others.
        bench.Variable("Count", "IntVariable").Node("tick", "OnTimerNode").Node("keep", "ModifyVariable", "\"Purpose\": \"Integer\", " + settings).Wire(wire);

        Assert.Contains(problem, Assert.Single(bench.Check()));
    }

    /// <summary>
    /// The signal passes the math node before it reaches the logger, which then reads Result for
    /// its message. If the calculation fails, the logger isn't reached.
    /// </summary>
    private void Calculate(string operation, double a, double b)
    {
        bench.Node("tick", "OnTimerNode", Once).Node("math", "MathNode", $"\"Operation\": \"{operation}\", \"A\": {a}, \"B\": {b}")
            .Node("tell", "LoggerNode", "\"Message\": \"{0}\"")
            .Wire("tick.Output -> math.Input", "math.Result -> tell.LogParams 0", "math.Output -> tell.Input")
            .Start();
        bench.Step(1);
    }

    /// <summary>The numbers of the steps, from 1, in which this message was logged.</summary>
    private List<int> StepsThatTell(string what, int steps)
    {
        var found = new List<int>();
        for (var step = 1; step <= steps; step++)
        {
            // Told is emptied before each step, so a text counts for the step that logged it.
            // Numbering starts at 1 again with each call, while the graph's own time goes on.
            bench.Told.Clear();
            bench.Step();
            if (bench.Told.Contains(what))
                found.Add(step);
        }
        return found;
    }
}
