/*
 * Carries one named event whose body maps names to values, null included.
 */
namespace OskelShared.Package.Core;

public class WriteClientPlayerEventRequest : BaseJsonObject
{
    public string? EventName { get; set; }
    public Dictionary<string, object?>? Body { get; set; }
}
