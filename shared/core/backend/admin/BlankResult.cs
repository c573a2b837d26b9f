/*
 * Serves as a result for calls that return no fields.
 */
namespace OskelShared.Package.Core;

public class BlankResult : BaseJsonObject;
