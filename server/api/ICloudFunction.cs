namespace Trailvex.Server;

/// <summary>
/// A call that works on the caller's own state. It has the player to itself and must not wait for rooms or the network;
/// all that it changes is committed before the answer leaves.
/// </summary>
public interface ICloudFunction<in TRequest, TResponse>
{
    FrameTask<TResponse> Run(Call call, TRequest request);
}
