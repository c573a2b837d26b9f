namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>An invalid request.</summary>
public class BadRequestException(PlayFabErrorCode errorCode, string? message, Exception? innerException = null)
    : Exception(message, innerException)
{
    public virtual PlayFabErrorCode ErrorCode { get; } = errorCode;
}
