/*
 * Names the Android device to unlink by its id, marked secret.
 */
namespace OskelShared.Package.Core;

public class UnlinkAndroidDeviceIDRequest : BaseJsonObject
{
    [Secret] public string? AndroidDeviceId { get; set; }
}
