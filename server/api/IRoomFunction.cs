namespace Trailvex.Server;

/// <summary>A call that rooms answer. It may wait for them, so it gets no hold of the player.</summary>
public interface IRoomFunction<in TRequest, TResponse>
{
    Task<TResponse> Run(Caller caller, TRequest request);
}
