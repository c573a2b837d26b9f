/*
 * Carries the device token, which is marked Secret and may be null.
 */
namespace OskelShared.Package.Core;

public class AndroidDevicePushNotificationRegistrationRequest : BaseJsonObject
{
    [Secret] public string? DeviceToken { get; set; }
}
