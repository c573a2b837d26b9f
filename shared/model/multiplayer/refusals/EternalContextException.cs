namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>An operation that a rule requested of a persistent context has failed.</summary>
public class EternalContextException(PlayFabErrorCode errorCode, string? message, Exception? innerException = null)
    : Exception(message, innerException)
{
    public virtual PlayFabErrorCode ErrorCode { get; } = errorCode;
}
