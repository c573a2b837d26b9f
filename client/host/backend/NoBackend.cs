namespace Trailvex.Client.Host;

/// <summary>The transport used until a backend is configured.</summary>
internal sealed class NoBackend : IBackendTransport
{
    public Task<PlayFabResult<T>> SendAsync<T>(BackendCall call) where T : class => Task.FromResult(new PlayFabResult<T>
    {
        Error = new() { Error = PlayFabErrorCode.ConnectionError, ErrorMessage = "No backend is configured.", ApiEndpoint = call.Path },
    });
}
