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

/// <summary>Carries one call to the backend and its answer back.</summary>
public interface IBackendTransport
{
    /// <summary>Gives the backend's answer, or the error that tells why there is none. Never throws.</summary>
    Task<PlayFabResult<T>> SendAsync<T>(BackendCall call) where T : class;
}
