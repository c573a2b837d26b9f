/*
 * Holds the attributes of a matchmaking ticket, which ToString turns into compact JSON.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Matchmaking;

/// <summary>What matchmaking knows about a player.</summary>
public class TicketAttributes : BaseJsonObject
{
    /// <summary>
    /// Starts from the default settings in an object of its own, so leaving out nulls does not
    /// affect other serialization.
    /// </summary>
    private static readonly JsonSerializerSettings compactSettings = new(DefaultJsonSettings) { NullValueHandling = NullValueHandling.Ignore };

    public ScheduledRunType? RunType { get; set; }
    public string? ContentDefinitionId { get; set; }
    /// <summary>
    /// One player unless the caller sets another number.
    /// </summary>
    public int PlayerCount { get; set; } = 1;
    public Nickname? Nickname { get; set; }
    public List<RegionLatency>? Latencies { get; set; }

    /// <summary>The attributes as JSON, without null values.</summary>
    public override string ToString() => JsonConvert.SerializeObject(this, compactSettings);
}
