namespace Trailvex.Client.Host;

/// <summary>A store that the game can be installed from.</summary>
public class InstallPlatform
{
    public string PlatformName = "";

    /// <summary>The <see cref="IApp.PlatformCode"/> that this store serves.</summary>
    public int AssociatedPlatform;

    public string URL = "";
    public List<string> KnownInstallSourceAliases = [];
}
