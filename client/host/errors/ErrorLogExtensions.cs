namespace Trailvex.Client.Host;

public static class ErrorLogExtensions
{
    /// <summary>Reports a refusal that nobody knows how to handle, which stops the game.</summary>
    public static void FatalUnknownErrorCode(this ILog log, RequestErrorException refusal)
    {
        var message = $"Unknown Error Code {refusal.ErrorCode}";
        log.Fatal(message, new UnhandledGameStateException(message, refusal));
    }
}
