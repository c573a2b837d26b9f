/*
 * Returns the data's version number, of the same type as GetUserDataResult's.
 */
namespace OskelShared.Package.Core;

public class UpdateUserDataResult : BaseJsonObject
{
    public uint DataVersion { get; set; }
}
