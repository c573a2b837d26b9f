namespace Trailvex.Engine;

/// <summary>The phone's services, set by the program or the test host before the first scene.</summary>
public static class Device
{
    private static ConsolePage consolePage = null!;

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
    public static IServiceDependencies Dependencies { get; set; } = null!;

    /// <summary>The state of the simulated sensors, which the plugins read.</summary>
    internal static SimulatedPhone Simulated { get; private set; } = null!;

    internal static PhoneScreen Screen { get; private set; } = null!;

    /// <summary>Installs the desktop implementation of every service. The program may replace some afterwards.</summary>
    public static void Fill(SimulatedPhone simulated, HostApp app, HostPhone phone)
    {
        var screen = new PhoneScreen(simulated);
        var console = new GameConsole();
        (Simulated, Screen, consolePage) = (simulated, screen, new(console));
        App = app;
        Phone = phone;
        Prefs = new FilePrefs(Path.Combine(app.DataPath, "prefs.json"));
        Permissions = new PhonePermissions(simulated, screen, new(Path.Combine(app.DataPath, "permissions.json")));
        Background = new LoopBackground();
        Push = new LocalPush();
        Ads = new StandInAds(simulated, screen);
        Review = new NoStoreReview();
        Share = new HostShare(app, screen);
        Network = new HostNetwork(simulated);
        Console = console;
        Analytics = new LogAnalytics();
        Dependencies = new HostDependencies(simulated);
    }

    /// <summary>Advances the simulated phone by one frame.</summary>
    internal static void Step(float seconds)
    {
        Simulated.Advance(seconds);
        if (Input.KeyDown(KeyCode.F1))
            consolePage.Toggle();
    }

    /// <summary>Disposes of the services at the end of the program, so that they flush pending writes.</summary>
    internal static void Close()
    {
        foreach (var service in new object?[] { Analytics, Background, Network, Permissions, Prefs })
            (service as IDisposable)?.Dispose();
    }
}
