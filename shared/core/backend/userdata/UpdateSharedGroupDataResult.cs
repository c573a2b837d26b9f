/*
 * Gives the group data update a result type without fields.
 */
namespace OskelShared.Package.Core;

public class UpdateSharedGroupDataResult : BaseJsonObject;
