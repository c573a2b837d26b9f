namespace Trailvex.Server;

/// <summary>
/// A call that works on the caller's own state. It has exclusive access to the player and must not wait for rooms or the network. Its changes are
/// committed before the response is sent. A retried call gets the stored response and changes nothing.
/// </summary>
internal abstract class PlayerFunction<TRequest, TResponse> : Endpoint where TRequest : BaseJsonObject
{
    protected PlayerFunction(CloudFunction<TRequest, TResponse> function) : base(function) { }
    protected PlayerFunction(string operation) : base(operation) { }

    public abstract FrameTask<TResponse> Run(Call call, TRequest request);

    public sealed override Task<string> Answer(IncomingCall call) => call.World.Players.Use(call.Player, async turn =>
    {
        if (call.RequestId != null && StoredAnswers.Find(call.World.Database, call.Player, call.RequestId, Name) is { } known)
            return known;

        turn.Player.Ledger.Source = Name;
        var answer = Write(await Run(turn, ReadRequest<TRequest>(call)));
        if (call.RequestId != null && turn.HasChanges)
            StoredAnswers.Add(turn, call.RequestId, Name, answer);
        return answer;
    });
}
