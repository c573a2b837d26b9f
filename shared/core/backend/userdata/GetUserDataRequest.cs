namespace OskelShared.Package.Core;

public class GetUserDataRequest : BaseJsonObject
{
    /// <summary>The player whose public data is wanted; null for the caller.</summary>
    public string? PlayFabId { get; set; }

    /// <summary>Null for all keys.</summary>
    public List<string>? Keys { get; set; }
}
