using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>A command to a match or party server, which echoes the custom properties in its answer.</summary>
public abstract class BaseServerCommand : BaseJsonObject
{
    [JsonProperty(NullValueHandling = NullValueHandling.Ignore)]
    public Dictionary<string, object?>? CustomProperties { get; set; }
}
