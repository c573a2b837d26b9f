using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>A command to a match or party server, which echoes the custom properties in its answer.</summary>
public abstract class BaseServerCommand : BaseJsonObject
{
    [JsonProperty(NullValueHandling = NullValueHandling.Ignore)]
    public Dictionary<string, object?>? CustomProperties { get; set; }

    /// <summary>A shallow copy with one more custom property.</summary>
    public BaseServerCommand WithCustomProperty(string key, string value)
    {
        var copy = (BaseServerCommand)MemberwiseClone();
        copy.CustomProperties = new(CustomProperties ?? []) { [key] = value };
        return copy;
    }
}
