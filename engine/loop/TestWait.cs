/*
 * Completes once a condition holds in a frame later than the one that made the wait.
 */
namespace Trailvex.Engine;

/// <summary>Polls a condition once a frame.</summary>
internal sealed class TestWait(FrameClock clock, Func<bool> test, CancellationToken token) : FrameWait(token)
{
    private const double EagerSeconds = 0.5;

    private readonly int begun = clock.Frame;
    private readonly TimeSpan start = clock.UnscaledTotal;

    protected override bool IsOver() => clock.Frame > begun && test();

    /// <summary>
    /// After 0.3 unscaled seconds this gives 0, from 0.5 on infinity.
    /// </summary>
    protected override double SecondsLeft() =>
        (clock.UnscaledTotal - start).TotalSeconds < EagerSeconds ? 0 : double.PositiveInfinity;
}
