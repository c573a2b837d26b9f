using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy;

/// <summary>One item that a player owns. Immutable: a new count or new data is a new object with the same id.</summary>
public class InventoryItemInstance : BaseJsonObject
{
    public const string GearLevelKey = "Level";
    public const string IsNftItemKey = "Nft";
    public const string RarityKey = "Rarity";
    public const string AudioKey = "Audio";
    public const string VisualKey = "Visual";
    public const string TypeKey = "Type";
    public const string Skill1EffectKey = "Skill1Effect";
    public const string Skill1IntervalKey = "Skill1Interval";
    public const string Skill1MaxDurationKey = "Skill1MaxDuration";
    public const string Skill1CooldownKey = "Skill1Cooldown";
    public const string Skill2EffectKey = "Skill2Effect";
    public const string Skill2IntervalKey = "Skill2Interval";
    public const string Skill2MaxDurationKey = "Skill2MaxDuration";
    public const string Skill2CooldownKey = "Skill2Cooldown";

    /// <summary>The data that rules read and write as whole numbers.</summary>
    public static readonly IReadOnlyList<string> SupportedIntegerKeysForVantleReadingAndWriting =
    [
        AudioKey, VisualKey,
        Skill1EffectKey, Skill1CooldownKey, Skill1MaxDurationKey, Skill1IntervalKey,
        Skill2EffectKey, Skill2CooldownKey, Skill2MaxDurationKey, Skill2IntervalKey,
    ];

    public InventoryItemInstance(BaseItem? item, string? instanceId, IReadOnlyDictionary<string, string>? data, int? quantity)
    {
        Item = item;
        ItemId = item?.Id;
        InstanceId = instanceId;
        Data = data == null ? [] : new(data);
        Quantity = quantity;
    }

    [JsonConstructor]
    public InventoryItemInstance(string? itemId, string? instanceId, Dictionary<string, string>? data, int? quantity)
        : this(SharedGameDataControllerProvider.Instance.Get<BaseItem>(itemId), instanceId, data, quantity) => ItemId = itemId;

    [JsonIgnore] public BaseItem? Item { get; }

    public string? ItemId { get; }
    public string? InstanceId { get; }

    /// <summary>The remaining uses or the size of the stack; null for an item without a count.</summary>
    public int? Quantity { get; }

    public Dictionary<string, string> Data { get; }

    public override bool Equals(object? other) => other is InventoryItemInstance instance && instance.InstanceId == InstanceId;
    public override int GetHashCode() => InstanceId!.GetHashCode();
}
