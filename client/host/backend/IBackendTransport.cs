namespace Trailvex.Client.Host;

/// <summary>Carries one call to the backend and its answer back.</summary>
public interface IBackendTransport
{
    /// <summary>Gives the backend's answer, or the error that tells why there is none. Never throws.</summary>
    Task<PlayFabResult<T>> SendAsync<T>(BackendCall call) where T : class;
}
