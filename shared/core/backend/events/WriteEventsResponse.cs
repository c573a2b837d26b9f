/*
 * Returns the ids assigned to a batch of events.
 */
namespace OskelShared.Package.Core;

public class WriteEventsResponse : BaseJsonObject
{
    public List<string>? AssignedEventIds { get; set; }
}
