/*
 * Carries the outcome of a command as a PlayFab code, a message and optional custom properties.
 * ServerCommandResult<T> adds a record to it.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>A server's answer to a command.</summary>
public class ServerCommandResult : BaseJsonObject
{
    public const string SuccessMessage = "Success";

    /// <summary>An optional custom property: the server's clock when it answered, in Unix milliseconds.</summary>
    public const string ServerTimeKey = "ServerTime";

    /// <summary>
    /// Leaves Code at the enum's zero value and Message null, for a deserializer or caller to fill.
    /// </summary>
    public ServerCommandResult()
    {
    }

    /// <summary>
    /// Reports success: it passes the Success code and SuccessMessage on to the full constructor.
    /// </summary>
    public ServerCommandResult(Dictionary<string, object?>? customProperties)
        : this(PlayFabErrorCode.Success, SuccessMessage, customProperties)
    {
    }

    public ServerCommandResult(PlayFabErrorCode code, string? message, Dictionary<string, object?>? customProperties)
    {
        Code = code;
        Message = message;
        CustomProperties = customProperties;
    }

    public PlayFabErrorCode Code { get; set; }

    public string? Message { get; set; }

    /// <summary>
    /// A null dictionary is left out of the JSON instead of being written as null.
    /// </summary>
    [JsonProperty(NullValueHandling = NullValueHandling.Ignore)]
    public Dictionary<string, object?>? CustomProperties { get; set; }
}
