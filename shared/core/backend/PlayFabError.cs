namespace OskelShared.Package.Core;

/// <summary>Why a backend call failed.</summary>
public class PlayFabError
{
    public int HttpCode;
    public string? HttpStatus;
    public PlayFabErrorCode Error;
    public string? ErrorMessage;
    public Dictionary<string, List<string>>? ErrorDetails;
}
