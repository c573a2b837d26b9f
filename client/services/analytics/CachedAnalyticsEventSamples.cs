namespace Trailvex.Client.Services;

/// <summary>The content of a player's analytics cache file.</summary>
public class CachedAnalyticsEventSamples : BaseJsonObject
{
    public List<AnalyticsEventSampleSerializable?> samples = [];
}
