/*
 * Splits an ad's reward into items and currency amounts; either part can be null.
 */
namespace OskelShared.Package.Core;

public class AdRewardResults
{
    public List<AdRewardItemGranted>? GrantedItems { get; set; }

    /// <summary>Amounts by currency code.</summary>
    public Dictionary<string, int>? GrantedVirtualCurrencies { get; set; }
}
