namespace Trailvex.Client.Host;

/// <summary>The web pages that the game service serves, as links relative to its address.</summary>
public static class ServicePages
{
    public const string Terms = "terms";
    public const string Privacy = "privacy";
    public const string Credits = "credits";

    /// <summary>Set by the program once the service's address is known.</summary>
    public static Uri Address { get; set; } = new("https://trailvex.example");

    /// <summary>Opens the link in the browser. An absolute one is opened as it is.</summary>
    public static void Open(string link) => Device.App.OpenUrl(new Uri(Address, link).AbsoluteUri);
}
