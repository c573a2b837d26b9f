namespace Trailvex.Client.RunScreens;

/// <summary>A daily task that a run has moved.</summary>
/// <param name="actionText">What there is to do.</param>
/// <param name="cachedValue">The points before the run.</param>
/// <param name="newValue">The points now.</param>
/// <param name="minNeeded">The points that earn the first reward.</param>
public record DailyTaskUpdateDetails(string? actionText, int cachedValue, int newValue, int minNeeded);
