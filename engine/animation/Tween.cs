using System.Numerics;

namespace Trailvex.Engine;

/// <summary>
/// Animates a value from its current to its end value. It starts automatically in the next tween step and captures its start values then. A killed
/// tween ignores every call; one inside a sequence is driven by the sequence.
/// </summary>
public abstract class Tween
{
    /// <summary>Seconds of rounding error allowed when summed frame times are compared with a time.</summary>
    internal const double Tolerance = 1e-4;

    private readonly List<(int Loops, FrameTaskSource Source)> waiters = [];
    private int round; // the index of the current loop; stays at the last one after completion
    private double place; // seconds into that loop
    private double waited; // seconds of the delay that have passed
    private int playedSince; // the frame of the last Play
    private int returns; // the number of rewinds

    private protected Tween() => Start();

    internal float Delay { get; set; }
    internal int Loops { get; set; } = 1;
    internal bool Yoyo { get; set; }
    internal Func<float, float>? Easing { get; set; }
    internal bool Unscaled { get; set; }
    internal bool SpeedBased { get; set; }
    internal object? Target { get; set; }

    /// <summary>The name of the animated property of the target; null for a custom tween.</summary>
    internal string? Value { get; set; }

    internal object? Id { get; set; }
    internal bool AutoKill { get; set; } = true;
    internal Action? Started { get; set; }
    internal Action? Completed { get; set; }
    internal Action? Updated { get; set; }
    internal Action? Killed { get; set; }

    /// <summary>The sequence that plays this tween.</summary>
    internal Sequence? Owner { get; set; }

    /// <summary>Whether the start values have been captured.</summary>
    internal bool HasBegun { get; private set; }

    internal bool IsComplete { get; private set; }

    /// <summary>Seconds of one loop.</summary>
    internal abstract float RoundLength { get; }

    /// <summary>False once killed.</summary>
    public bool IsActive { get; private set; } = true;

    public bool IsPlaying { get; private set; }

    /// <summary>Seconds played over all loops, without the delay.</summary>
    public float Elapsed => (float)(round * (double)RoundLength + place);

    /// <summary>Seconds of all loops together, without the delay.</summary>
    public float Duration => Loops < 0 ? float.PositiveInfinity : RoundLength * Loops;

    public int CompletedLoops => IsComplete ? Loops : round;

    public static Tween To(Func<float> get, Action<float> set, float end, float seconds) =>
        new ValueTween<float>(get, set, end, seconds, float.Lerp, (a, b) => MathF.Abs(b - a));

    public static Tween To(Func<int> get, Action<int> set, int end, float seconds) =>
        new ValueTween<int>(get, set, end, seconds, (a, b, share) => (int)Math.Round(double.Lerp(a, b, share)), (a, b) => MathF.Abs((float)b - a));

    public static Tween To(Func<Vector2> get, Action<Vector2> set, Vector2 end, float seconds) =>
        new ValueTween<Vector2>(get, set, end, seconds, Vector2.Lerp, Vector2.Distance);

    public static Tween To(Func<Color> get, Action<Color> set, Color end, float seconds) =>
        new ValueTween<Color>(get, set, end, seconds, Color.Lerp, (a, b) => Vector4.Distance(new(a.R, a.G, a.B, a.A), new(b.R, b.G, b.B, b.A)));

    /// <summary>Kills all running tweens with this target or id, except those inside a sequence. Returns how many were killed.</summary>
    public static int Kill(object targetOrId, bool complete = false)
    {
        ArgumentNullException.ThrowIfNull(targetOrId);
        var found = TweenStep.Moving.Where(tween => targetOrId.Equals(tween.Target) || targetOrId.Equals(tween.Id)).ToList();
        foreach (var tween in found)
            tween.Kill(complete);
        return found.Count;
    }

    public void Play()
    {
        if (!IsActive || IsPlaying || IsComplete || Owner != null)
            return;
        Claim();
        Start();
    }

    public void Pause() => IsPlaying = false;

    /// <summary>Returns to the start values and pauses.</summary>
    public void Rewind()
    {
        if (!IsActive || Owner != null)
            return;
        Pause();
        Claim();
        GoToStart();
        waited = 0;
    }

    /// <summary>Returns to the start values and plays again.</summary>
    public void Restart(bool includeDelay = true)
    {
        if (!IsActive || Owner != null)
            return;
        Rewind();
        if (!includeDelay)
            waited = Delay;
        Play();
    }

    /// <summary>Jumps to the end values. Has no effect on an endless tween.</summary>
    public void Complete()
    {
        if (!IsActive || IsComplete || Owner != null || Loops < 0)
            return;
        waited = Delay;
        Claim();
        MoveTo(double.PositiveInfinity);
    }

    public void Kill(bool complete = false)
    {
        if (complete)
            Complete();
        if (!IsActive)
            return;
        IsActive = false;
        IsPlaying = false;
        Clear();
        Call(Killed);
        Settle(Take(int.MaxValue));
    }

    /// <summary>Completes when the tween completes or is killed; immediately if it already has.</summary>
    public FrameTask Finished() => LoopsCompleted(int.MaxValue);

    /// <summary>Completes after <paramref name="count"/> loops, or when the tween ends.</summary>
    public FrameTask LoopsCompleted(int count)
    {
        if (!IsActive || IsComplete || CompletedLoops >= count)
            return FrameTask.CompletedTask;
        var source = new FrameTaskSource();
        waiters.Add((count, source));
        return source.Task;
    }

    /// <summary>Whether the target has been destroyed.</summary>
    internal virtual bool IsOrphaned => Target is EngineObject target && !target.Exists();

    /// <summary>Takes over the animated properties from earlier tweens.</summary>
    internal virtual void Claim() { }

    /// <summary>Called when another tween starts to animate this property of this object.</summary>
    internal virtual void Yield(object target, string value) { }

    /// <summary>Captures the start values.</summary>
    private protected abstract void Begin();

    /// <summary>Applies the progress within a loop: 0 is the start values, 1 the end values.</summary>
    private protected abstract void Show(double share);

    /// <summary>Cleans up when the tween is killed.</summary>
    private protected virtual void Clear() { }

    private protected float Eased(double share) => Easing is { } easing ? easing((float)share) : (float)share;

    private void Start()
    {
        IsPlaying = true;
        playedSince = Time.Frame;
        TweenStep.Add(this);
    }

    internal void Step()
    {
        if (IsOrphaned)
        {
            Kill();
            return;
        }
        double time = TweenStep.SecondsSince(playedSince, Unscaled);
        if (waited < Delay)
        {
            waited += time;
            if (waited < Delay - Tolerance)
                return;
            time = Math.Max(0, waited - Delay);
            waited = Delay;
        }
        MoveTo(round * (double)RoundLength + place + time);
    }

    /// <summary>Seeks to a time in seconds, counted over all loops.</summary>
    internal void MoveTo(double time)
    {
        try
        {
            if (!HasBegun)
            {
                Begin();
                HasBegun = true;
                Call(Started);
            }
            var length = RoundLength;
            if (Loops < 0 && length <= 0)
                throw new InvalidOperationException("An endless tween must take some time.");
            var run = returns;
            var ends = Loops >= 0 && time >= length * Loops - Tolerance;
            var target = ends ? Loops - 1 : (int)Math.Min((time + Tolerance) / length, int.MaxValue - 1);
            while (round != target)
                FinishRound(target > round);
            place = ends ? length : Math.Clamp(time - round * (double)length, 0, length);
            ShowPlace(ends ? 1 : place / length);
            if (IsActive)
                Call(Updated);
            if (!IsActive || run != returns)
                return;
            Settle(Take(CompletedLoops));
            if (ends && !IsComplete)
                End();
            else
                IsComplete = ends;
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, Target as EngineObject);
            Kill();
        }
    }

    internal void GoToStart()
    {
        returns++;
        if (HasBegun)
            Show(0);
        round = 0;
        place = 0;
        IsComplete = false;
    }

    private void FinishRound(bool forwards)
    {
        ShowPlace(forwards ? 1 : 0);
        round += forwards ? 1 : -1;
        ShowPlace(forwards ? 0 : 1);
    }

    private void ShowPlace(double share) => Show(Yoyo && round % 2 == 1 ? 1 - share : share);

    private void End()
    {
        IsComplete = true;
        IsPlaying = false;
        var ended = Take(int.MaxValue);
        Call(Completed);
        Settle(ended);
        if (IsComplete && AutoKill && Owner == null)
            Kill();
    }

    private List<FrameTaskSource> Take(int completedLoops)
    {
        if (waiters.Count == 0)
            return [];
        List<FrameTaskSource> reached = [.. waiters.Where(waiter => waiter.Loops <= completedLoops).Select(waiter => waiter.Source)];
        waiters.RemoveAll(waiter => waiter.Loops <= completedLoops);
        return reached;
    }

    private static void Settle(List<FrameTaskSource> sources)
    {
        foreach (var source in sources)
            source.TrySetResult();
    }

    /// <summary>Invokes each callback; an exception in one does not stop the others.</summary>
    private protected void Call(Action? actions)
    {
        foreach (var action in Delegate.EnumerateInvocationList(actions))
            Callback.Run(action, Target as EngineObject);
    }
}
