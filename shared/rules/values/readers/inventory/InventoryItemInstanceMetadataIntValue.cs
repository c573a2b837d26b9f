/*
 * Evaluates Value to an inventory item instance and reads the number stored under Key in its Data.
 * Provide and ProvideAsync differ only in how they evaluate Value; Read does the rest and falls
 * back to DefaultValue, so a missing instance gives an IntValue and not NullValue.
 */
namespace OskelShared.Package.Rules;

/// <summary>A whole number out of an owned item's data.</summary>
[VantleDropdownPath("This Character/Inventory", "Get Item Instance MetaData")]
public sealed class InventoryItemInstanceMetadataIntValue : ComputedValue,
    INumberIn<IEternalPlayerContext>,
    INumberIn<IEternalGameEventContext>,
    INumberIn<IEternalGameEventTaskContext>,
    INumberIn<IMapBarricadeNodeContext>,
    INumberIn<IMapStrongholdNodeContext>
{
    [DynamicContext, InventoryItemInstanceValue] public IValue? Value = new InventoryItemInstanceValue();
    public string Key = InventoryItemInstance.Skill1EffectKey;

    /// <summary>Used when the instance or key is missing, or the data is not a number.</summary>
    public int DefaultValue;

    public InventoryItemInstanceMetadataIntValue() { }

    public InventoryItemInstanceMetadataIntValue(IValue? value, string key, int defaultValue)
    {
        Value = value;
        Key = key;
        DefaultValue = defaultValue;
    }

    public override string DescribeValue => Value == null
        ? "ItemInstanceMetaData(<Undefined>)"
        : $"ItemInstanceMetaData(\"{Key},{Value.DescribeValue}\")";

    protected internal override IValue Provide<C>(C context) => Read(Value.ProvideIn(context));

    protected internal override async ValueTask<IValue?> ProvideAsync<C>(C context) => Read(await Value.ProvideInAsync(context));

    /// <summary>
    /// The default is applied in two places: GetCustomValueOrDefault covers the lookup in the data,
    /// and the trailing ?? covers a value that holds no instance. With DefaultValue 3, a missing
    /// key and a missing instance both give 3.
    /// </summary>
    private IntValue Read(IValue? instance) =>
        new((instance as InventoryItemInstanceValue)?.Value?.Data.GetCustomValueOrDefault(Key, DefaultValue) ?? DefaultValue);
}
