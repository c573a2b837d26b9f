/*
 * Literal for a piece of gear; it never equals an ItemValue, even one that holds the same gear.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

[ConcreteValueType]
[VantleDropdownPath("Game Data/Gear")]
public sealed class GearValue : ContentValue<GearValue, Gear, GearEquipmentAssetReference>
{
    public GearValue() { }

    [JsonConstructor]
    public GearValue(Gear? value) : base(value) { }

    protected override string Undefined => "Gear(<Undefined>)";
    protected override string KindOf(Gear asset) => "Gear";
    /// <summary>
    /// Falls back to Name only when DisplayName is null; an empty one is kept.
    /// </summary>
    protected override string NameOf(Gear asset) => asset.DisplayName ?? asset.Name;
}
