/*
 * Holds the shared CloudFunction whose response type is ReleaseVersionResponse.
 */
namespace OskelShared.Package.Utils;

public static class VersionFunctions
{
    public static readonly CloudFunction<NoRequest, ReleaseVersionResponse> CurrentServerVersion = new();
}
