namespace Trailvex.Engine;

/// <summary>The random generators of the process, which tests replace with seeded ones.</summary>
public static class Randomness
{
    /// <summary>For what is only seen, such as particles and tips. Main thread only.</summary>
    public static Random Effects { get; private set; } = Random.Shared;

    /// <summary>Replaces the generators of the game's rules; null outside tests. Lock it while drawing a number.</summary>
    public static Random? Seeded { get; private set; }

    internal static void Seed(int seed) => (Effects, Seeded) = (new(seed), new(seed));
}
