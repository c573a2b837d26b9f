namespace Trailvex.Server;

/// <summary>Serves a cloud function that works on the caller's own state; see <see cref="ICloudFunction{TRequest, TResponse}"/>.</summary>
internal abstract class PlayerFunction<TRequest, TResponse>(CloudFunction<TRequest, TResponse> declaration)
    : FunctionHandler(declaration), ICloudFunction<TRequest, TResponse> where TRequest : BaseJsonObject
{
    public abstract FrameTask<TResponse> Run(Call call, TRequest request);
}
