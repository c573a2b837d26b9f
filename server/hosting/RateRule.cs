namespace Trailvex.Server;

/// <summary>At most so many in any stretch of that length.</summary>
public sealed record RateRule(int Count, TimeSpan Time);
