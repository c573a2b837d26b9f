/*
 * Returns the id of the single event that was written.
 */
namespace OskelShared.Package.Core;

public class WriteEventResponse : BaseJsonObject
{
    public string? EventId { get; set; }
}
