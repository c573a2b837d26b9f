/*
 * Writes and removes user data in one request; it has no field for naming a player.
 */
namespace OskelShared.Package.Core;

public class UpdateUserDataRequest : BaseJsonObject
{
    public Dictionary<string, string?>? Data { get; set; }
    public List<string>? KeysToRemove { get; set; }
    public UserDataPermission? Permission { get; set; }
}
