namespace Trailvex.Client.Host;

public static class ErrorLogExtensions
{
    /// <summary>Logs a refusal that the caller has no handling for, which brings up the critical error panel.</summary>
    public static void FatalUnsupported(this ILog log, RequestErrorException refusal) => log.Fatal("Unsupported", new UnhandledRequestErrorException(refusal));

    /// <summary>Logs an unexpected error code as fatal, which stops the game.</summary>
    public static void FatalUnknownErrorCode(this ILog log, RequestErrorException refusal)
    {
        var message = $"Unknown Error Code {refusal.ErrorCode}";
        log.Fatal(message, new UnhandledGameStateException(message, refusal));
    }
}
