/*
 * Runs the wrapped function with a Caller instead of in the player's turn, so waiting for rooms
 * doesn't lock the player.
 */
namespace Trailvex.Server;

internal sealed class RoomEndpoint<TRequest, TResponse>(Route route, IRoomFunction<TRequest, TResponse> function)
    : Endpoint(route, typeof(TRequest)) where TRequest : class
{
    public override async Task<string> Answer(IncomingCall call) =>
        Write(await function.Run(new Caller(call.World, call.Player, call.ReachedAt), ReadRequest<TRequest>(call)).ConfigureAwait(false));
}
