namespace Trailvex.Server;

/// <summary>A call that may wait for rooms, and therefore does not lock the player.</summary>
internal abstract class RoomFunction<TRequest, TResponse> : Endpoint where TRequest : BaseJsonObject
{
    protected RoomFunction(CloudFunction<TRequest, TResponse> function) : base(function) { }
    protected RoomFunction(string operation) : base(operation) { }

    public abstract Task<TResponse> Run(Caller caller, TRequest request);

    public sealed override async Task<string> Answer(IncomingCall call) =>
        Write(await Run(new Caller(call.World, call.Player, call.ReachedAt), ReadRequest<TRequest>(call)).ConfigureAwait(false));
}
