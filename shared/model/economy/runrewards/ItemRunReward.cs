using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy;

public class ItemRunReward : RunReward
{
    private BaseItem? item;

    public override string? TypeName => "Item";
    public string? ItemId { get; set; }

    /// <summary>The instances that the grant created or changed.</summary>
    public List<string>? ModifiedItemInstanceIds { get; set; }

    [JsonIgnore]
    public BaseItem? Item
    {
        get => item ??= SharedGameDataControllerProvider.Instance.Get<BaseItem>(ItemId);
        set
        {
            item = value;
            if (value != null)
                ItemId = value.Id;
        }
    }
}
