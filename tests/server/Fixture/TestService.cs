namespace Trailvex.Server.Tests;

/// <summary>The real service on a free port, with a database of its own, the game's content and a clock that the test moves.</summary>
public sealed class TestService : IAsyncDisposable
{
    private GameService service;

    private TestService(GameServiceOptions options, GameService service) => (Options, this.service) = (options, service);

    public GameServiceOptions Options { get; }
    public ServerWorld World => service.World;
    public Uri Address => service.Address;
    public ServiceClock Clock => (ServiceClock)Options.Time;

    /// <summary>What became of the mails.</summary>
    public string MailFolder => Path.Combine(Options.DataFolder, "mail");

    public static async Task<TestService> Start(Func<GameServiceOptions, GameServiceOptions>? change = null)
    {
        var options = new GameServiceOptions
        {
            DataFolder = Directory.CreateTempSubdirectory("trailvex-service-").FullName,
            ContentFolder = FindContent(),
            Time = new ServiceClock(),
        };
        options = change?.Invoke(options) ?? options;
        var service = await GameService.StartAsync(options);
        // Records that a test receives look content up like those of a client in the same process.
        SharedGameDataControllerProvider.Instance = service.World.Content;
        return new(options, service);
    }

    /// <summary>A new player, logged in.</summary>
    public Task<TestPlayer> NewPlayer() => TestPlayer.LogIn(this, TestPlayer.NewDevice());

    /// <summary>Stops the service and starts it again on the same data.</summary>
    public async Task Restart()
    {
        await service.DisposeAsync();
        service = await GameService.StartAsync(Options);
    }

    public async ValueTask DisposeAsync()
    {
        await service.DisposeAsync();
        SharedGameDataControllerProvider.Instance = null;
        Directory.Delete(Options.DataFolder, recursive: true);
    }

    public static string FindContent()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, "Trailvex.slnx")))
                return Path.Combine(folder.FullName, "content");
        throw new DirectoryNotFoundException("The tests don't run inside the repository.");
    }
}
