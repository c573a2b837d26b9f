/*
 * Numbers the login providers explicitly; Unknown is 0, an unset field's value.
 */
namespace OskelShared.Package.Core;

public enum LoginIdentityProvider
{
    Unknown = 0,
    PlayFab = 1,
    AndroidDevice = 11,
}
