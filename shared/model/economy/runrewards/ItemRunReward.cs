/*
 * Records a granted item through one content link, which both ItemId and Item use.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy;

public class ItemRunReward : RunReward
{
    private ContentLink<BaseItem> item;

    public override string? TypeName => "Item";

    public string? ItemId
    {
        get => item.Id;
        set => item.Id = value;
    }

    /// <summary>The instances that the grant created or changed.</summary>
    public List<string>? ModifiedItemInstanceIds { get; set; }

    [JsonIgnore]
    public BaseItem? Item
    {
        get => item.Content;
        set
        {
            // Setting null keeps the present item and id; only ItemId can be given null.
            if (value != null)
                item.Content = value;
        }
    }
}
