/*
 * Adds no fields to BaseJsonObject, so success is the whole answer.
 */
namespace OskelShared.Package.Core;

public class LinkAndroidDeviceIDResult : BaseJsonObject;
