namespace Trailvex.Client.Host;

/// <summary>Which backend the game talks to; filled by the program before the first call.</summary>
public static class PlayFabSettings
{
    /// <summary>The title id in use.</summary>
    public static string TitleId { get; set; } = "";

    /// <summary>Opens the operations of <see cref="PlayFabAdminAPI"/> to a developer's tools.</summary>
    public static string? DeveloperSecretKey { get; set; }

    /// <summary>Carries the calls; tests put a backend of their own in its place.</summary>
    public static IBackendTransport Transport { get; set; } = new NoBackend();
}
