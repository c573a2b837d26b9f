using OskelShared.Package.Core;
using Trailvex.Client.Host;
using Trailvex.Server;

namespace Trailvex.Desktop;

/// <summary>
/// The game service that this program plays against: one of its own, which starts beside the first picture, or one that
/// several players share.
/// </summary>
sealed class Backend : IAsyncDisposable
{
    private static readonly TimeSpan requestTimeout = TimeSpan.FromSeconds(15);

    private readonly Task<GameService>? own;
    private readonly HttpBackendTransport transport;

    public Backend(StartOptions options)
    {
        // Somebody who plays alone is no developer; a shared service is one for developers unless it is told otherwise.
        var environment = options.Service == null ? ApplicationEnvironment.Production : ApplicationEnvironment.Nonprod;
        var settings = new GameServiceOptions { DataFolder = Path.Combine(options.DataFolder, "service"), Environment = environment };
        own = options.Service == null ? Task.Run(() => GameService.StartAsync(settings)) : null;
        Address = AddressOf(options.Service);
        transport = new HttpBackendTransport(Address, requestTimeout);
        PlayFabSettings.TitleId = settings.TitleId;
        PlayFabSettings.Transport = transport;
    }

    /// <summary>Known once the service is ready.</summary>
    public Task<Uri> Address { get; }

    public async ValueTask DisposeAsync()
    {
        transport.Dispose();
        // A service that could not start has told the player's game so.
        if (own is { IsFaulted: false })
            await (await own).DisposeAsync();
    }

    private async Task<Uri> AddressOf(Uri? shared) => shared ?? (await own!).Address;
}
