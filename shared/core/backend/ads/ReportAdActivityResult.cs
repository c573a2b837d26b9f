/*
 * Gives the ad activity report a result type without fields.
 */
namespace OskelShared.Package.Core;

public class ReportAdActivityResult : BaseJsonObject;
