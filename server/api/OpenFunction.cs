/*
 * Reads and validates the request, hands it to Run with a Visitor in place of a player, and writes
 * the result as JSON.
 */
namespace Trailvex.Server;

/// <summary>A call that needs no session, such as a login.</summary>
internal abstract class OpenFunction<TRequest, TResponse> : Endpoint where TRequest : BaseJsonObject
{
    protected OpenFunction(CloudFunction<TRequest, TResponse> function) : base(function) { }
    protected OpenFunction(string operation) : base(operation) { }

    /// <summary>
    /// Makes ApiHandler skip both the session check and the rate limit per player.
    /// </summary>
    public override bool NeedsSession => false;

    public abstract Task<TResponse> Run(Visitor visitor, TRequest request);

    public sealed override async Task<string> Answer(IncomingCall call) =>
        Write(await Run(new Visitor(call.World, call.Source, call.ReachedAt), ReadRequest<TRequest>(call)).ConfigureAwait(false));
}
