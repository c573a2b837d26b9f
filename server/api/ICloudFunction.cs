namespace Trailvex.Server;

/// <summary>
/// A function on the caller's own state. It has exclusive access to the player and must not wait for rooms or the network. Its changes are committed
/// before the response is sent.
/// </summary>
public interface ICloudFunction<in TRequest, TResponse>
{
    FrameTask<TResponse> Run(Call call, TRequest request);
}
