/*
 * Pairs a failure's message with a PlayFab error code, which subclasses can override.
 */
namespace OskelShared.Package.Model.Multiplayer.Common;

public class BadRequestException(PlayFabErrorCode errorCode, string? message, Exception? innerException = null)
    : Exception(message, innerException)
{
    public virtual PlayFabErrorCode ErrorCode { get; } = errorCode;
}
