namespace Trailvex.Server;

/// <summary>A function that may wait for rooms, and therefore does not lock the player.</summary>
public interface IRoomFunction<in TRequest, TResponse>
{
    Task<TResponse> Run(Caller caller, TRequest request);
}
