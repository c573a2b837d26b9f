namespace Trailvex.Client.Services;

/// <summary>An analytics event as the cache file stores it.</summary>
/// <param name="Timestamp">Unix time in whole seconds.</param>
public record AnalyticsEventSampleSerializable(string? EventName, string? EventPayloadJSON, long Timestamp);
