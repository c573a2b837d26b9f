using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Host;

/// <summary>Stands in until the game knows its backend.</summary>
internal sealed class NoBackend : IBackendTransport
{
    public Task<PlayFabResult<T>> SendAsync<T>(BackendCall call) where T : class => Task.FromResult(new PlayFabResult<T>
    {
        Error = new() { Error = PlayFabErrorCode.ConnectionError, ErrorMessage = "No backend is configured.", ApiEndpoint = call.Path },
    });
}
