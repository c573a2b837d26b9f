namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>A persistent context could not do what a rule asked of it.</summary>
public class EternalContextException(PlayFabErrorCode errorCode, string? message, Exception? innerException = null)
    : Exception(message, innerException)
{
    public virtual PlayFabErrorCode ErrorCode { get; } = errorCode;
}
