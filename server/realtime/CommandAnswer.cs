namespace Trailvex.Server;

/// <summary>The one answer that a command gets, under the id that its sender gave it.</summary>
internal sealed class CommandAnswer(string commandId, Action<BaseJsonObject> send, FrameClock clock)
{
    public const string CommandIdKey = "ClientUID";

    private bool isGiven;

    public void Succeed() => Succeed(SuccessVoid.Instance);

    /// <typeparam name="T">Clients accept just the type that belongs to the command.</typeparam>
    public void Succeed<T>(T result) => Give(new ServerCommandResult<T>(result, null));

    public void Refuse(PlayFabErrorCode code, string message) => Give(new ServerCommandResult(code, message, null));

    private void Give(ServerCommandResult result)
    {
        if (isGiven)
            return;
        isGiven = true;
        result.CustomProperties = new() { [CommandIdKey] = commandId, [ServerCommandResult.ServerTimeKey] = clock.SteadyUtcNow.ToUnixTimeMilliseconds() };
        send(result);
    }
}
