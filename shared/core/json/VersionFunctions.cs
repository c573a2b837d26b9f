namespace OskelShared.Package.Utils;

/// <summary>The cloud function of the service's version.</summary>
public static class VersionFunctions
{
    public static readonly CloudFunction<NoRequest, ReleaseVersionResponse> CurrentServerVersion = new();
}
