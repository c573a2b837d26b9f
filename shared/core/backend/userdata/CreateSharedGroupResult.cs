/*
 * Returns the id of the group, by which later data requests address it.
 */
namespace OskelShared.Package.Core;

public class CreateSharedGroupResult : BaseJsonObject
{
    public string? SharedGroupId { get; set; }
}
