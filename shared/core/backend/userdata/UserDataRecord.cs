/*
 * Holds one stored value as a string, with its update time.
 */
namespace OskelShared.Package.Core;

public class UserDataRecord
{
    public string? Value { get; set; }
    public DateTime LastUpdated { get; set; }
    public UserDataPermission? Permission { get; set; }
}
