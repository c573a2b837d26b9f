namespace Trailvex.Server;

/// <summary>Makes one generator for each scope. With a seed, the same generators come in the same order.</summary>
internal sealed class RandomSource(int? seed)
{
    private readonly Random seeds = seed is { } given ? new(given) : new();

    public Random Next()
    {
        lock (seeds)
            return new(seeds.Next());
    }
}
