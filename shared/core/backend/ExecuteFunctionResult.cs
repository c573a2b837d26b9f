using Newtonsoft.Json;

namespace OskelShared.Package.Core;

/// <summary>What the backend answers to the call of a cloud function.</summary>
public class ExecuteFunctionResult
{
    public string? FunctionName;

    /// <summary>The function's own answer; its text form is JSON.</summary>
    [JsonConverter(typeof(RawJsonConverter))]
    public object? FunctionResult;
}
