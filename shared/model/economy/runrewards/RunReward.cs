using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy;

/// <summary>One amount that the backend has granted.</summary>
public abstract class RunReward : BaseJsonObject
{
    [JsonProperty("id")] public string? Id { get; set; }
    public string? TitlePlayerId { get; set; }

    /// <summary>The run it was earned in; null outside a run.</summary>
    public string? MatchId { get; set; }

    public int Quantity { get; set; }
    public DateTimeOffset Timestamp { get; set; } = Time.UtcNow;
    public virtual string? TypeName { get; protected set; } = "BaseRunReward";
}
