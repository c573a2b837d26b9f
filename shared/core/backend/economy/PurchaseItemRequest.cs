namespace OskelShared.Package.Core;

public class PurchaseItemRequest : BaseJsonObject
{
    public string? ItemId { get; set; }

    /// <summary>The price that the buyer has seen.</summary>
    public int Price { get; set; }

    /// <summary>The currency's code.</summary>
    public string? VirtualCurrency { get; set; }
}
