namespace Trailvex.Client.Host;

/// <summary>A failed request that the caller has no handling for. Logging it stops the game.</summary>
public class UnhandledRequestErrorException(RequestErrorException? baseException)
    : RequestErrorException(baseException?.FunctionName, baseException?.Error, baseException);
