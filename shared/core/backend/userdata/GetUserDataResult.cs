/*
 * Returns the entries by key, with a version number for the data.
 */
namespace OskelShared.Package.Core;

public class GetUserDataResult : BaseJsonObject
{
    public Dictionary<string, UserDataRecord>? Data { get; set; }
    public uint DataVersion { get; set; }
}
