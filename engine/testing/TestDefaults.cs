namespace Trailvex.Engine;

/// <summary>The date and the random seed that every test starts with, unless it names its own.</summary>
public static class TestDefaults
{
    public const int Seed = 1;

    /// <summary>A Monday noon in the second half of a month, when only the everyday events and one weekly event run.</summary>
    public static readonly DateTimeOffset Start = new(2026, 5, 18, 12, 0, 0, TimeSpan.Zero);

    /// <summary>Seeds the generators of the process, and sets the date that code outside any frame reads.</summary>
    public static void Apply(int seed = Seed)
    {
        Randomness.Seed(seed);
        Time.OutsideFrames = new(new HandClock());
    }
}
