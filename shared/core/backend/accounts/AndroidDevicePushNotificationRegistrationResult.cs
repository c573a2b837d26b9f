/*
 * Adds no fields to BaseJsonObject, so the token isn't sent back.
 */
namespace OskelShared.Package.Core;

public class AndroidDevicePushNotificationRegistrationResult : BaseJsonObject;
