/*
 * Carries a version as JSON text, null when absent.
 */
namespace OskelShared.Package.Utils;

public class ReleaseVersionResponse : BaseJsonObject
{
    public string? Version { get; set; }
}
