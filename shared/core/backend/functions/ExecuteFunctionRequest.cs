namespace OskelShared.Package.Core;

/// <summary>Asks the backend to run a cloud function.</summary>
public class ExecuteFunctionRequest : BaseJsonObject
{
    public string? FunctionName { get; set; }

    /// <summary>The function's request record, or null.</summary>
    public object? FunctionParameter { get; set; }

    /// <summary>The entity that runs the function; null for the player.</summary>
    public EntityKey? Entity { get; set; }

    public Dictionary<string, string>? CustomTags { get; set; }
    public bool? GeneratePlayStreamEvent { get; set; }
}
