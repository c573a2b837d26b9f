/*
 * Adds a typed record to the code, message and custom properties that the base class handles.
 */
namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>A server's answer to a command, with a record.</summary>
public class ServerCommandResult<T> : ServerCommandResult
{
    public ServerCommandResult()
    {
    }

    /// <summary>
    /// Reports success without a record, so Result stays at its default: null for a class, 0 for an
    /// int.
    /// </summary>
    public ServerCommandResult(Dictionary<string, object?>? customProperties) : base(customProperties)
    {
    }

    public ServerCommandResult(T? result, Dictionary<string, object?>? customProperties) : base(customProperties) => Result = result;

    /// <summary>
    /// Lets a failure carry a record too.
    /// </summary>
    public ServerCommandResult(T? result, PlayFabErrorCode code, string? message, Dictionary<string, object?>? customProperties)
        : base(code, message, customProperties) => Result = result;

    public T? Result { get; set; }
}
