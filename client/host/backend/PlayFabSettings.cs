namespace Trailvex.Client.Host;

/// <summary>Which backend the game talks to; filled by the program before the first call.</summary>
public static class PlayFabSettings
{
    public static string TitleId { get; set; } = "";

    /// <summary>Opens the operations of <see cref="PlayFabAdminAPI"/> to a developer's tools.</summary>
    public static string? DeveloperSecretKey { get; set; }

    /// <summary>Tests replace it with a fake backend.</summary>
    public static IBackendTransport Transport { get; set; } = new NoBackend();
}
