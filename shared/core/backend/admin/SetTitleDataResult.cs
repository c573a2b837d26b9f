/*
 * Gives the title data call a result type without fields.
 */
namespace OskelShared.Package.Core;

public class SetTitleDataResult : BaseJsonObject;
