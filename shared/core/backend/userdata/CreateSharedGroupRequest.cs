/*
 * Asks for a new shared group under the given id.
 */
namespace OskelShared.Package.Core;

public class CreateSharedGroupRequest : BaseJsonObject
{
    public string? SharedGroupId { get; set; }
}
