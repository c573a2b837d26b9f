namespace Trailvex.Server;

internal sealed class OpenEndpoint<TRequest, TResponse>(EndpointAttribute attribute, IOpenFunction<TRequest, TResponse> function)
    : Endpoint(attribute, typeof(TRequest)) where TRequest : class
{
    public override bool NeedsSession => false;

    public override async Task<string> Answer(IncomingCall call) =>
        Write(await function.Run(new Visitor(call.World, call.Source), ReadRequest<TRequest>(call)).ConfigureAwait(false));
}
