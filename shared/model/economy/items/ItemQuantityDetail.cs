using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy;

/// <summary>An amount of an item in a JSON record.</summary>
public class ItemQuantityDetail : BaseJsonObject
{
    private ContentLink<BaseItem> item;

    public string? ItemId
    {
        get => item.Id;
        set => item.Id = value;
    }

    public int Quantity;

    [JsonIgnore] public BaseItem? Item => item.Content;
}
