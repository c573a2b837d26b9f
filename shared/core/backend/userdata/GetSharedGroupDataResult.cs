/*
 * Returns the entries by key, each with its own update time and permission.
 */
namespace OskelShared.Package.Core;

public class GetSharedGroupDataResult : BaseJsonObject
{
    public Dictionary<string, UserDataRecord>? Data { get; set; }
}
