/*
 * Reports the currency side of a gear upgrade, with the balance amounts and the currency as a
 * content link.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy.Equipment;

public class UpgradeGearCurrencySpentInfo : BaseJsonObject
{
    private ContentLink<VirtualCurrency> currency;

    public string? CurrencyId
    {
        get => currency.Id;
        set => currency.Id = value;
    }

    public string? CurrencyCode { get; set; }
    public int PreviousAmount { get; set; }
    public int RemainingAmount { get; set; }

    [JsonIgnore]
    public VirtualCurrency? Currency
    {
        get => currency.Content;
        set
        {
            // Sets the link and the code together, so both name one currency; null clears the code
            // too.
            currency.Content = value;
            CurrencyCode = value?.CurrencyCode;
        }
    }
}
