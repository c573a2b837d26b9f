/*
 * Holds the Android part of UserAccountInfo, with the id marked secret.
 */
namespace OskelShared.Package.Core;

public class UserAndroidDeviceInfo
{
    [Secret] public string? AndroidDeviceId { get; set; }
}
