/*
 * Names the iOS device to unlink by its id, marked secret.
 */
namespace OskelShared.Package.Core;

public class UnlinkIOSDeviceIDRequest : BaseJsonObject
{
    [Secret] public string? DeviceId { get; set; }
}
