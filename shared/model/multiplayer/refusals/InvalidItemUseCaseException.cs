namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>An item can't be used in this place.</summary>
public class InvalidItemUseCaseException(string? message, Exception? innerException = null) : Exception(message, innerException)
{
    public virtual PlayFabErrorCode ErrorCode => PlayFabErrorCode.InvalidEntityType;
}
