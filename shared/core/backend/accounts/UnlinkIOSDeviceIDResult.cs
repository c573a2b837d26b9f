/*
 * Gives the iOS device unlink call a result type without fields.
 */
namespace OskelShared.Package.Core;

public class UnlinkIOSDeviceIDResult : BaseJsonObject;
