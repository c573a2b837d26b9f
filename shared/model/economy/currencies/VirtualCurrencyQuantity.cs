/*
 * Pairs a currency with an amount and turns lists of such pairs into the dictionary form of the
 * catalog.
 */
namespace OskelShared.Package.Model.Economy;

public class VirtualCurrencyQuantity
{
    public VirtualCurrency? Currency;
    public uint Quantity;

    /// <summary>Amounts by currency code; entries that give nothing are left out.</summary>
    internal static Dictionary<string, uint> ToCodes(IEnumerable<VirtualCurrencyQuantity?>? quantities)
    {
        var codes = new Dictionary<string, uint>();
        // A null list gives an empty result. Each currency may come once only: Add throws on a
        // repeated code and sums nothing.
        foreach (var entry in quantities ?? [])
            if (entry is { Currency: { } currency, Quantity: not 0 })
                codes.Add(currency.CurrencyCode!, entry.Quantity);
        return codes;
    }
}
