/*
 * Writes and removes entries of a shared group in one request; a null Permission is distinct from
 * Private.
 */
namespace OskelShared.Package.Core;

public class UpdateSharedGroupDataRequest : BaseJsonObject
{
    public string? SharedGroupId { get; set; }
    public Dictionary<string, string?>? Data { get; set; }
    public List<string>? KeysToRemove { get; set; }
    public UserDataPermission? Permission { get; set; }
}
