namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>A request can't be carried out as it stands.</summary>
public class BadRequestException(PlayFabErrorCode errorCode, string? message, Exception? innerException = null)
    : Exception(message, innerException)
{
    public virtual PlayFabErrorCode ErrorCode { get; } = errorCode;
}
