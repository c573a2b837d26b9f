using System.Reflection;

namespace Trailvex.Client.Utility;

/// <summary>The source revision that this build was made from.</summary>
public class GitHash : Asset
{
    /// <summary>Empty when the build knew no revision.</summary>
    [NotAuthored] public string Hash = "";

    /// <summary>The abbreviated hash; null when the revision is unknown.</summary>
    public string? ShortenHash => string.IsNullOrEmpty(Hash) ? null : Hash[..8];

    public void Setup(string hash) => Hash = hash;

    /// <summary>The build leaves the revision in the version of the assembly, behind a plus sign.</summary>
    protected override void OnEnable()
    {
        var version = typeof(GitHash).Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion;
        Setup(version?.Split('+') is [_, var revision] ? revision : "");
    }
}
