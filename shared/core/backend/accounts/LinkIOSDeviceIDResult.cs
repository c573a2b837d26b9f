/*
 * Gives the iOS device link call a result type without fields.
 */
namespace OskelShared.Package.Core;

public class LinkIOSDeviceIDResult : BaseJsonObject;
