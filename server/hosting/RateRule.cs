namespace Trailvex.Server;

/// <summary>At most <paramref name="Count"/> uses in any sliding window of <paramref name="Time"/>.</summary>
public sealed record RateRule(int Count, TimeSpan Time);
