namespace Trailvex.Engine;

/// <summary>The phone: filled by the program or the test host before the first scene.</summary>
public static class Device
{
    public static IApp App { get; set; } = null!;
    public static IPhone Phone { get; set; } = null!;
    public static IPrefs Prefs { get; set; } = null!;
    public static IPermissions Permissions { get; set; } = null!;
    public static IBackground Background { get; set; } = null!;
    public static IPush Push { get; set; } = null!;
    public static IRewardedAds Ads { get; set; } = null!;
    public static IStoreReview Review { get; set; } = null!;
    public static IShare Share { get; set; } = null!;
    public static INetwork Network { get; set; } = null!;
    public static IConsole Console { get; set; } = null!;
    public static IAnalytics Analytics { get; set; } = null!;

    /// <summary>The end of the program: services write what they still hold.</summary>
    internal static void Close()
    {
        foreach (var service in new object?[] { App, Phone, Prefs, Permissions, Background, Push, Ads, Review, Share, Network, Console, Analytics })
            (service as IDisposable)?.Dispose();
    }
}
