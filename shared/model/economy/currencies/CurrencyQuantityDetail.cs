using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy;

/// <summary>An amount of a currency, as records name it.</summary>
public class CurrencyQuantityDetail : BaseJsonObject
{
    private string? currencyId;
    private VirtualCurrency? currency;

    /// <summary>The currency's content id, not its code.</summary>
    public string? CurrencyId
    {
        get => currencyId;
        set
        {
            currencyId = value;
            currency = null;
        }
    }

    public int Quantity;

    [JsonIgnore] public VirtualCurrency? Currency => currency ??= SharedGameDataControllerProvider.Instance.Get<VirtualCurrency>(currencyId);
}
