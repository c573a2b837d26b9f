namespace OskelShared.Package.Core;

/// <summary>An owned item as the client API returns it.</summary>
public class ItemInstance
{
    public string? ItemId { get; set; }
    public string? ItemInstanceId { get; set; }
    public string? DisplayName { get; set; }

    /// <summary>The remaining uses or the size of the stack; null for an item without a count.</summary>
    public int? RemainingUses { get; set; }

    public Dictionary<string, string>? CustomData { get; set; }
}
