using Newtonsoft.Json;

namespace OskelShared.Package.Core;

/// <summary>Why a backend call failed.</summary>
public class PlayFabError
{
    public int HttpCode;
    public string? HttpStatus;
    public PlayFabErrorCode Error;
    public string? ErrorMessage;
    public Dictionary<string, List<string>>? ErrorDetails;

    /// <summary>How long to wait before the next try, when the backend says so.</summary>
    public uint? RetryAfterSeconds;

    /// <summary>The call that failed.</summary>
    [JsonIgnore] public string? ApiEndpoint;

    /// <summary>The call, what went wrong and each detail on a line of its own.</summary>
    public string GenerateErrorReport()
    {
        var lines = (ErrorDetails ?? []).SelectMany(detail => detail.Value.Select(text => $"{detail.Key}: {text}"));
        return string.Join('\n', lines.Prepend($"{(ApiEndpoint == null ? "" : "/")}{ApiEndpoint}: {ErrorMessage}"));
    }

    public override string ToString() => GenerateErrorReport();
}
