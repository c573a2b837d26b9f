namespace Trailvex.Client.Host;

/// <summary>Sends one call to the backend and returns its response.</summary>
public interface IBackendTransport
{
    /// <summary>Returns the backend's response, or an error result. Never throws.</summary>
    Task<PlayFabResult<T>> SendAsync<T>(BackendCall call) where T : class;
}
