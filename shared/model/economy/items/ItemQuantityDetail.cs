using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy;

/// <summary>An amount of an item, as records name it.</summary>
public class ItemQuantityDetail : BaseJsonObject
{
    private string? itemId;
    private BaseItem? item;

    public string? ItemId
    {
        get => itemId;
        set
        {
            itemId = value;
            item = null;
        }
    }

    public int Quantity;

    [JsonIgnore] public BaseItem? Item => item ??= SharedGameDataControllerProvider.Instance.Get<BaseItem>(itemId);
}
