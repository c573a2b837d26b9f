namespace Trailvex.Server;

/// <summary>Serves a cloud function that needs no session; see <see cref="IOpenFunction{TRequest, TResponse}"/>.</summary>
internal abstract class OpenFunction<TRequest, TResponse>(CloudFunction<TRequest, TResponse> declaration)
    : FunctionHandler(declaration), IOpenFunction<TRequest, TResponse> where TRequest : BaseJsonObject
{
    public abstract Task<TResponse> Run(Visitor visitor, TRequest request);
}
