/*
 * Asks for a group's data, with Keys naming the wanted entries.
 */
namespace OskelShared.Package.Core;

public class GetSharedGroupDataRequest : BaseJsonObject
{
    public string? SharedGroupId { get; set; }
    public List<string>? Keys { get; set; }
}
