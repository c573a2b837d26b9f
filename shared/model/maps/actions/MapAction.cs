using Newtonsoft.Json;

namespace OskelShared.Package.Model.PathroverMaps;

/// <summary>Something the player does on the map.</summary>
public abstract class MapAction(string mapElementId, EMapActionType type) : BaseJsonObject
{
    /// <summary>Not serialised: the type tag implies it.</summary>
    [JsonIgnore]
    public EMapActionType Type { get; } = type;

    [MustBeValidGuid]
    public string MapElementId { get; } = mapElementId;
}
