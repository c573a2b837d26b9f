using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy;

/// <summary>An amount of a currency in a JSON record.</summary>
public class CurrencyQuantityDetail : BaseJsonObject
{
    private ContentLink<VirtualCurrency> currency;

    /// <summary>The currency's content id, not its code.</summary>
    public string? CurrencyId
    {
        get => currency.Id;
        set => currency.Id = value;
    }

    public int Quantity;

    [JsonIgnore] public VirtualCurrency? Currency => currency.Content;
}
