using Newtonsoft.Json;

namespace OskelShared.Package.Model.PathroverMaps;

/// <summary>The map travels as typed text inside the plain record; both members follow each other.</summary>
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
