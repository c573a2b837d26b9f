/*
 * Answers calls without a session by running the wrapped function with a Visitor, which carries
 * the source address instead of a player.
 */
namespace Trailvex.Server;

internal sealed class OpenEndpoint<TRequest, TResponse>(Route route, IOpenFunction<TRequest, TResponse> function)
    : Endpoint(route, typeof(TRequest)) where TRequest : class
{
    public override bool NeedsSession => false;

    public override async Task<string> Answer(IncomingCall call) =>
        Write(await function.Run(new Visitor(call.World, call.Source, call.ReachedAt), ReadRequest<TRequest>(call)).ConfigureAwait(false));
}
