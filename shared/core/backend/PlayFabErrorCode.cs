namespace OskelShared.Package.Core;

/// <summary>The error codes of the game backend.</summary>
public enum PlayFabErrorCode
{
    Success = 0,
    InvalidParams = 1000,
    UnknownError = 1039,
    ItemNotFound = 1047,
    ContentNotFound = 1134,
    InvalidEntityType = 1373,
}
