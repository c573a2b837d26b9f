namespace Trailvex.Server;

/// <summary>Serves a cloud function that may wait for rooms; see <see cref="IRoomFunction{TRequest, TResponse}"/>.</summary>
internal abstract class RoomFunction<TRequest, TResponse>(CloudFunction<TRequest, TResponse> declaration)
    : FunctionHandler(declaration), IRoomFunction<TRequest, TResponse> where TRequest : BaseJsonObject
{
    public abstract Task<TResponse> Run(Caller caller, TRequest request);
}
