/*
 * Records a currency reward by its code and finds the matching currency asset when it is first
 * asked for.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy;

public class CurrencyRunReward : RunReward
{
    private VirtualCurrency? currency;

    /// <summary>Unlike the other rewards' type names, this one is also deserialised.</summary>
    [JsonProperty] public override string? TypeName { get; protected set; } = "Currency";

    public string? CurrencyCode { get; set; }

    [JsonIgnore]
    public VirtualCurrency? Currency
    {
        // A failed search is not kept, so the next read searches again.
        get => currency ??= SharedGameDataControllerProvider.Instance.GetAllOfType<VirtualCurrency>()
            .Find(asset => asset.CurrencyCode == CurrencyCode);
        internal set
        {
            // Asset and code change together; null clears both.
            currency = value;
            CurrencyCode = value?.CurrencyCode;
        }
    }
}
