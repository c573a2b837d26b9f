namespace Trailvex.Client;

/// <summary>The source revision that this build was made from.</summary>
public class GitHash : Asset
{
    public string Hash = "";

    /// <summary>As people write it; none when the build has no revision.</summary>
    public string? ShortenHash => string.IsNullOrEmpty(Hash) ? null : Hash[..8];

    /// <summary>Called by the build.</summary>
    public void Setup(string hash) => Hash = hash;
}
