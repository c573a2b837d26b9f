/*
 * Keeps the email, marked secret, in its own part of UserAccountInfo.
 */
namespace OskelShared.Package.Core;

public class UserPrivateAccountInfo
{
    [Secret] public string? Email { get; set; }
}
