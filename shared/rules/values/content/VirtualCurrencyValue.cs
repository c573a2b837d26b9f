/*
 * Literal for a currency, with storage inherited from ContentValue and a display name for
 * descriptions.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>Names a currency; two are the same when their currency codes are.</summary>
[ConcreteValueType]
[VantleDropdownPath("Game Data/Currencies")]
public sealed class VirtualCurrencyValue : ContentValue<VirtualCurrencyValue, VirtualCurrency, CurrencyAssetReference>
{
    public VirtualCurrencyValue() { }

    [JsonConstructor]
    public VirtualCurrencyValue(VirtualCurrency? value) : base(value) { }

    /// <summary>
    /// Shown while TheValue is null, so NameOf and KindOf can rely on an asset.
    /// </summary>
    protected override string Undefined => "VirtualCurrency(<Undefined>)";
    protected override string KindOf(VirtualCurrency asset) => "VirtualCurrency";
    /// <summary>
    /// IsEqualTo isn't overridden here, so whether two currencies match rests on the Equals of
    /// VirtualCurrency.
    /// </summary>
    protected override string NameOf(VirtualCurrency asset) => asset.DisplayName ?? asset.Name;
}
