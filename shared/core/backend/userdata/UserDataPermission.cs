/*
 * Numbers Private as 0, so an unset non-nullable field would read as Private.
 */
namespace OskelShared.Package.Core;

public enum UserDataPermission
{
    Private,
    Public,
}
