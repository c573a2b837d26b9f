namespace Trailvex.Client.RunScreens;

/// <summary>A daily task's progress during a run.</summary>
/// <param name="actionText">The task's text.</param>
/// <param name="cachedValue">The points before the run.</param>
/// <param name="newValue">The points after the run.</param>
/// <param name="minNeeded">The points that earn the first reward.</param>
public record DailyTaskUpdateDetails(string? actionText, int cachedValue, int newValue, int minNeeded);
