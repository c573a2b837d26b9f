/*
 * Carries a username back, without the email or password of the request.
 */
namespace OskelShared.Package.Core;

public class AddUsernamePasswordResult : BaseJsonObject
{
    public string? Username { get; set; }
}
