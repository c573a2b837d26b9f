namespace Trailvex.Client.Host;

public static class ErrorLogExtensions
{
    /// <summary>Logs a refusal that the caller has no handling for, which brings up the critical error panel.</summary>
    public static void FatalUnsupported(this ILog log, RequestErrorException refusal) => log.Fatal("Unsupported", new UnhandledRequestErrorException(refusal));

    /// <summary>
    /// Logs a failed fetch of data that nobody has asked for. The game goes on with what it knows, and the caller returns that. Only a game that knows nothing
    /// yet can't go on, which brings up the critical error panel.
    /// </summary>
    public static void FailedToRenew(this ILog log, RequestErrorException failure, bool isKnown)
    {
        if (isKnown || GameSession.IsOver) // a logout has dropped what was known
            log.Warn($"{failure.FunctionName} has failed. The game goes on with what it knows.", failure);
        else
            log.FatalUnsupported(failure);
    }

    /// <summary>Logs an unexpected error code as fatal, which stops the game.</summary>
    public static void FatalUnknownErrorCode(this ILog log, RequestErrorException refusal)
    {
        var message = $"Unknown Error Code {refusal.ErrorCode}";
        log.Fatal(message, new UnhandledGameStateException(message, refusal));
    }
}
