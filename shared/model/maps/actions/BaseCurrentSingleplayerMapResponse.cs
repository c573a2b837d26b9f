using Newtonsoft.Json;

namespace OskelShared.Package.Model.PathroverMaps;

/// <summary>The map is sent as a typed JSON string inside the plain record; the object and the string are kept in sync.</summary>
public abstract class BaseCurrentSingleplayerMapResponse : BaseJsonObject
{
    private string? mapDetailTypedJson;
    private SingleplayerPathroverMapDetail? mapDetail;

    public string? MapDetailTypedJson
    {
        get => mapDetailTypedJson;
        set
        {
            mapDetailTypedJson = value;
            mapDetail = TypedText.Read<SingleplayerPathroverMapDetail>(value);
        }
    }

    [JsonIgnore]
    public SingleplayerPathroverMapDetail? MapDetail
    {
        get => mapDetail;
        set
        {
            mapDetail = value;
            mapDetailTypedJson = value is null ? null : ToTypedJson(value);
        }
    }
}
