/*
 * Maps currency codes to content ids, filled from a list of currencies and read through an indexer
 * that accepts null.
 */
namespace OskelShared.Package.Model.Economy;

/// <summary>Finds a currency's content id by its code.</summary>
public class VirtualCurrencyCodesToIds : BaseJsonObject
{
    private Dictionary<string, string?>? entries;

    public Dictionary<string, string?> Entries
    {
        // Created on first read, so readers get an empty dictionary even after null was assigned.
        get => entries ??= [];
        set => entries = value;
    }

    /// <summary>
    /// Null can mean a null code, an unknown code or a currency without an id.
    /// </summary>
    public string? this[string? code] => code == null ? null : Entries.GetValueOrDefault(code);

    public static VirtualCurrencyCodesToIds CreateFromVirtualCurrencies(List<VirtualCurrency>? currencies)
    {
        var codes = new VirtualCurrencyCodesToIds();
        // Codes must be unique in the list, as Add throws on a repeated one.
        foreach (var currency in currencies ?? [])
            if (currency.CurrencyCode != null)
                codes.Entries.Add(currency.CurrencyCode, currency.Id);
        return codes;
    }
}
