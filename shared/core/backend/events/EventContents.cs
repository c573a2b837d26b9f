namespace OskelShared.Package.Core;

/// <summary>One analytics event.</summary>
public class EventContents
{
    public EntityKey? Entity { get; set; }
    public string? EventNamespace { get; set; }
    public string? Name { get; set; }
    public string? OriginalId { get; set; }
    public DateTime? OriginalTimestamp { get; set; }

    /// <summary>The event's body: an object, or JSON text in <see cref="PayloadJSON"/>.</summary>
    public object? Payload { get; set; }
    public string? PayloadJSON { get; set; }

    public Dictionary<string, string>? CustomTags { get; set; }
}
