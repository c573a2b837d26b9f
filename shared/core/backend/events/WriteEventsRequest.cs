/*
 * Sends several events in one request, each with its own entity and name.
 */
namespace OskelShared.Package.Core;

public class WriteEventsRequest : BaseJsonObject
{
    public List<EventContents>? Events { get; set; }
}
