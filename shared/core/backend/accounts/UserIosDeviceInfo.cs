/*
 * Holds the iOS part of UserAccountInfo, with the id marked secret.
 */
namespace OskelShared.Package.Core;

public class UserIosDeviceInfo
{
    [Secret] public string? IosDeviceId { get; set; }
}
