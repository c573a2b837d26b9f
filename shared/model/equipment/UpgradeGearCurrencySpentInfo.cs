using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy.Equipment;

public class UpgradeGearCurrencySpentInfo : BaseJsonObject
{
    private VirtualCurrency? currency;

    public string? CurrencyId { get; set; }
    public string? CurrencyCode { get; set; }
    public int PreviousAmount { get; set; }
    public int RemainingAmount { get; set; }

    [JsonIgnore]
    public VirtualCurrency? Currency
    {
        get
        {
            if (currency is null && CurrencyId is not null)
                currency = SharedGameDataControllerProvider.Instance.Get<VirtualCurrency>(CurrencyId);
            return currency;
        }
        set
        {
            currency = value;
            CurrencyId = value?.Id;
            CurrencyCode = value?.CurrencyCode;
        }
    }
}
