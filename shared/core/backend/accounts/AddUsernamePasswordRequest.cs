/*
 * Carries the credentials to add; email and password are marked Secret, the username is not.
 */
namespace OskelShared.Package.Core;

public class AddUsernamePasswordRequest : BaseJsonObject
{
    public string? Username { get; set; }
    [Secret] public string? Email { get; set; }
    [Secret] public string? Password { get; set; }
}
