/*
 * Remembers the last reported pace and judges a new speed by the rule for that pace, so that a
 * speed hovering near a limit can be kept from flipping the result. Report picks the rule: from
 * Stopped the run's current pace decides, from Normal a band must be left, and from Slow or Fast
 * one limit must be passed. Slow and Fast never lead straight to each other. Paces are minutes per
 * kilometre, so a smaller number is faster, except that zero means no movement.
 */
namespace Trailvex.Client.Run;

/// <summary>Changes the pace only when the speed has left a band around the runner's paces. The bands are percentages of the normal pace.</summary>
public class BufferedPaceReporter : BaseReporter
{
    private RunPace lastReportedPhase;

    public BufferedPaceReporter(
        FloatReference currentPaceKilometers, FloatReference normalPace, FloatReference fastPace, FloatReference slowPace,
        float slowMaxBuffer, float baselineMinBuffer, float baselineMaxBuffer, float fastMinBuffer)
        : base(currentPaceKilometers, normalPace, fastPace, slowPace)
    {
        SlowMaxBuffer = slowMaxBuffer;
        BaselineMinBuffer = baselineMinBuffer;
        BaselineMaxBuffer = baselineMaxBuffer;
        FastMinBuffer = fastMinBuffer;
        lastReportedPhase = startingPhase;
    }

    public float SlowMaxBuffer { get; }
    public float BaselineMinBuffer { get; }
    public float BaselineMaxBuffer { get; }
    public float FastMinBuffer { get; }

    /// <summary>
    /// With a normal pace of 6, a slow pace of 7 and a buffer of 5, this is 7 - 0.3 = 6.7, the pace
    /// a slow runner must beat to count as normal. A negative buffer moves a limit to the slower
    /// side.
    /// </summary>
    public float SlowMaxPace => slowPace.Value - Share(SlowMaxBuffer);
    public float BaselineMinPace => slowPace.Value - Share(BaselineMinBuffer);
    public float BaselineMaxPace => fastPace.Value - Share(BaselineMaxBuffer);
    public float FastMinPace => fastPace.Value - Share(FastMinBuffer);

    public override RunPace Report(PaceValue speed)
    {
        if (normalPace.Value == 0)
        {
            Explain($"Evaluations happening since baseline is not set");
            // lastReportedPhase is left as it was, so judging resumes from it once a normal pace
            // exists.
            return RunPace.Normal;
        }

        var pace = speed.TotalMinutesPerKilometer;
        Explain($"Evaluating under the current phase - {lastReportedPhase}");
        return lastReportedPhase = lastReportedPhase switch
        {
            RunPace.Stopped => AfterStopped(),
            RunPace.Normal => AfterNormal(pace),
            RunPace.Slow => AfterSlow(pace),
            RunPace.Fast => AfterFast(pace),
            _ => throw new NotSupportedException($"RunPace type {lastReportedPhase} is not setup!"),
        };
    }

    private RunPace AfterStopped()
    {
        Explain($"Player stopped - Defaulting to instant speed");
        return GetInstantPhase();
    }

    private RunPace AfterNormal(float pace)
    {
        if (pace >= BaselineMaxPace && pace <= BaselineMinPace)
        {
            Explain($"Evaluation: (pace: {pace} <= BaselineMinPace: {BaselineMinPace} && pace: {pace} >= BaselineMaxPace: {BaselineMaxPace})", RunPace.Normal);
            return RunPace.Normal;
        }

        // Decided by the run's current pace, not by the pace passed in, so the result may still be
        // Normal.
        var phase = GetInstantPhase();
        Explain(
            $"Evaluation: (pace: {pace} >= BaselineMinPace: {BaselineMinPace} && pace: {pace} <= BaselineMaxPace: {BaselineMaxPace})",
            RunPace.Normal,
            phase);
        return phase;
    }

    private RunPace AfterSlow(float pace)
    {
        // Zero must be tested first, or it would count as a very fast pace in the comparison
        // below.
        if (pace == 0)
            return RunPace.Stopped;
        if (pace < SlowMaxPace)
        {
            Explain($"Evaluation: (pace: {pace} < SlowMaxPace:{SlowMaxPace})", RunPace.Slow, RunPace.Normal);
            return RunPace.Normal;
        }

        Explain($"Evaluation: (pace: {pace} >= SlowMaxPace: {SlowMaxPace})", RunPace.Slow);
        return RunPace.Slow;
    }

    private RunPace AfterFast(float pace)
    {
        // Here too zero would look fastest. It gives Normal, from where the next report can reach
        // Stopped.
        if (pace == 0 || pace > FastMinPace)
        {
            Explain($"Evaluation: (pace: {pace} > FastMinPace: {FastMinPace})", RunPace.Fast, RunPace.Normal);
            return RunPace.Normal;
        }

        Explain($"Evaluation: (pace: {pace} <= FastMinPace: {FastMinPace})", RunPace.Fast);
        return RunPace.Fast;
    }

    private void Explain(FormattableString evaluation, RunPace held, RunPace? next = null) =>
        Explain($"{evaluation} | Pace Change: {held}{(next == null ? " (unchanged)" : $" -> {next}")}");

    private float Share(float percent) => normalPace.Value * percent / 100;
}
