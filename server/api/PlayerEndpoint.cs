namespace Trailvex.Server;

/// <summary>Runs a function in the caller's turn. A retried call gets the stored response and changes nothing.</summary>
internal sealed class PlayerEndpoint<TRequest, TResponse>(Route route, ICloudFunction<TRequest, TResponse> function)
    : Endpoint(route, typeof(TRequest)) where TRequest : class
{
    public override Task<string> Answer(IncomingCall call) => call.World.Players.Use(call.Player, async turn =>
    {
        if (call.RequestId != null && StoredAnswers.Find(call.World.Database, call.Player, call.RequestId, Name) is { } known)
            return known;

        turn.Player.Ledger.Source = Name;
        var answer = Write(await function.Run(turn, ReadRequest<TRequest>(call)));
        if (call.RequestId != null && turn.HasChanges)
            StoredAnswers.Add(turn, call.RequestId, Name, answer);
        return answer;
    });
}
