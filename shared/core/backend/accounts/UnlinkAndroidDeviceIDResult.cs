/*
 * Gives the Android device unlink call a result type without fields.
 */
namespace OskelShared.Package.Core;

public class UnlinkAndroidDeviceIDResult : BaseJsonObject;
