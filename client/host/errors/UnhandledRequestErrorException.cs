namespace Trailvex.Client.Host;

/// <summary>A failed request that nobody knows how to handle. A log entry that names it stops the game.</summary>
public class UnhandledRequestErrorException(RequestErrorException? baseException)
    : RequestErrorException(baseException?.FunctionName, baseException?.Error, baseException);
