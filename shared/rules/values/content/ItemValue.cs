/*
 * Literal for any BaseItem, gear included, which is why AsGear also looks inside an ItemValue.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

[ConcreteValueType]
[VantleDropdownPath("Game Data/Items")]
public sealed class ItemValue : ContentValue<ItemValue, BaseItem, BasicItemAssetReference>
{
    public ItemValue() { }

    [JsonConstructor]
    public ItemValue(BaseItem? value) : base(value) { }

    protected override string Undefined => "Item(<Undefined>)";
    protected override string KindOf(BaseItem asset) => "Item";
    /// <summary>
    /// The display name is preferred; Name is used only when it is null.
    /// </summary>
    protected override string NameOf(BaseItem asset) => asset.DisplayName ?? asset.Name;
}
