namespace OskelShared.Package.Core;

public class GetUserDataRequest : BaseJsonObject
{
    /// <summary>The player whose public data is wanted; none is the caller.</summary>
    public string? PlayFabId { get; set; }

    /// <summary>None means all.</summary>
    public List<string>? Keys { get; set; }
}
