namespace OskelShared.Package.Utils;

/// <summary>The server's release version.</summary>
public class ReleaseVersionResponse : BaseJsonObject
{
    public string? Version { get; set; }
}
