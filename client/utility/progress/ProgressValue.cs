/*
 * Holds progress as a float. Constructors, factories and operators all end in the float
 * constructor, which clamps, so arithmetic saturates at the ends of the range. Comparisons use the
 * stored float as it is, while AsPercent rounds it.
 */
namespace Trailvex.Client.Utility;

/// <summary>A fraction of work done, clamped between 0 and 1.</summary>
public readonly struct ProgressValue : IEquatable<ProgressValue>
{
    public static readonly ProgressValue Zero = new(0f);
    public static readonly ProgressValue Completed = new(1f);

    public readonly float Value;

    public ProgressValue(float value) => Value = Math.Clamp(value, 0, 1);

    public ProgressValue(double value) : this((float)value)
    {
    }

    /// <summary>In whole percent; halves go to the even neighbour.</summary>
    public int AsPercent => (int)Math.Round((double)AsExactPercent);

    public float AsExactPercent => Value * 100;

    /// <summary>
    /// Tests the unrounded value: 0.996 reads as 100 percent but isn't completed.
    /// </summary>
    public bool IsCompleted => Value >= 1;

    public static ProgressValue FromDecimal(float value) => new(value);
    public static ProgressValue FromDecimal(double value) => new(value);
    /// <summary>
    /// The float divisor matters: 45 / 100 in integers would be 0.
    /// </summary>
    public static ProgressValue FromPercent(int percent) => new(percent / 100f);

    /// <summary>
    /// Each step clamps, so order counts: 0.7 + 0.6 - 0.5 gives 0.5, because the sum is first cut
    /// to 1.
    /// </summary>
    public static ProgressValue operator +(ProgressValue l, ProgressValue r) => new(l.Value + r.Value);
    public static ProgressValue operator -(ProgressValue l, ProgressValue r) => new(l.Value - r.Value);
    public static ProgressValue operator *(ProgressValue l, ProgressValue r) => new(l.Value * r.Value);
    /// <summary>
    /// A ratio above 1 is cut too: 0.5 / 0.25 gives 1. A positive value divided by Zero is infinite
    /// and also becomes 1.
    /// </summary>
    public static ProgressValue operator /(ProgressValue l, ProgressValue r) => new(l.Value / r.Value);
    public static ProgressValue operator *(ProgressValue progress, float factor) => new(progress.Value * factor);
    public static ProgressValue operator *(ProgressValue progress, double factor) => new(progress.Value * factor);
    public static ProgressValue operator /(ProgressValue progress, float divisor) => new(progress.Value / divisor);
    public static ProgressValue operator /(ProgressValue progress, double divisor) => new(progress.Value / divisor);

    public static bool operator <(ProgressValue l, ProgressValue r) => l.Value < r.Value;
    public static bool operator <=(ProgressValue l, ProgressValue r) => l.Value <= r.Value;
    public static bool operator >(ProgressValue l, ProgressValue r) => l.Value > r.Value;
    public static bool operator >=(ProgressValue l, ProgressValue r) => l.Value >= r.Value;
    /// <summary>
    /// Exact float equality, so the same fraction reached by different calculations may compare as
    /// unequal.
    /// </summary>
    public static bool operator ==(ProgressValue l, ProgressValue r) => l.Value == r.Value;
    public static bool operator !=(ProgressValue l, ProgressValue r) => l.Value != r.Value;

    public bool Equals(ProgressValue other) => this == other;
    public override bool Equals(object? obj) => obj is ProgressValue other && this == other;
    /// <summary>
    /// Equal values round to the same percent, as hashing requires. Near ones share a hash, such as
    /// 0.501 and 0.502 with 50, and Equals tells them apart.
    /// </summary>
    public override int GetHashCode() => AsPercent;
}
