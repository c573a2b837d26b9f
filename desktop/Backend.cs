using OskelShared.Package.Core;
using OskelShared.Package.Utils;
using Trailvex.Client.Host;
using Trailvex.Engine;
using Trailvex.Server;

namespace Trailvex.Desktop;

/// <summary>The game service that this program uses: its own, started in parallel with the first frame, or a shared one.</summary>
sealed class Backend : IAsyncDisposable
{
    private static readonly TimeSpan requestTimeout = TimeSpan.FromSeconds(15);

    private readonly Func<Task<GameService>> start;
    private readonly HttpBackendTransport transport;
    private Task<GameService>? own;

    public Backend(StartOptions options)
    {
        var settings = new GameServiceOptions
        {
            DataFolder = Path.Combine(options.DataFolder, "service"),
            Environment = ApplicationEnvironment.Production,
            MailWritten = mail => MailApp.Deliver(mail.Subject, mail.Text, mail.Link),
            Time = options.Time,
        };
        start = () => Task.Run(() => GameService.StartAsync(settings));
        if (options.Service == null)
            own = start();
        else
            ServicePages.Address = options.Service;
        transport = new HttpBackendTransport(FindAddress, requestTimeout);
        PlayFabSettings.TitleId = settings.TitleId;
        PlayFabSettings.Transport = options.Service == null ? transport : new SharedServiceTransport(transport, options.Service);
    }

    /// <summary>Completes when the service is ready. After a failed start of the own one, the next call starts it again: the disk may have been full.</summary>
    public async Task<Uri> FindAddress()
    {
        if (own == null)
            return ServicePages.Address;
        lock (start)
        {
            if (own.IsFaulted)
                own = start();
        }
        return ServicePages.Address = (await own).Address;
    }

    /// <summary>
    /// Asks the own service for its version and drops the answer. A process's first call is slow on both sides, and this one is made while the game
    /// still loads, not by the login. Call it after <see cref="Device.Fill"/>.
    /// </summary>
    public void WarmUp()
    {
        if (own == null)
            return;
        var call = new BackendCall($"function/{VersionFunctions.CurrentServerVersion.Name}", new NoRequest(), SessionTicket: null);
        Task.Run(async () =>
        {
            await ((Task)own).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing); // the login reports a failed start
            await transport.SendAsync<ExecuteFunctionResult>(call);
        }).Forget();
    }

    public async ValueTask DisposeAsync()
    {
        transport.Dispose();
        if (own == null)
            return;
        await ((Task)own).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing); // the game has been told of a failed start
        if (own.IsCompletedSuccessfully)
            await own.Result.DisposeAsync();
    }
}
