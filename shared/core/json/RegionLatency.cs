using Newtonsoft.Json;

namespace OskelShared.Package.Utils;

/// <summary>The latency that the client measured to a server region.</summary>
public class RegionLatency : BaseJsonObject
{
    public RegionLatency(string? region, int latency)
    {
        Region = region;
        Latency = latency;
    }

    [JsonProperty("region")]
    public string? Region { get; set; }

    [JsonProperty("latency")]
    public int Latency { get; set; }
}
