/*
 * Wraps an owned item, or none, and compares wrappers by the item's InstanceId, not by reference.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>One owned item.</summary>
[ConcreteValueType]
public sealed class InventoryItemInstanceValue : ConcreteValue<InventoryItemInstanceValue>
{
    [NotAuthored, JsonIgnore]
    public InventoryItemInstance? Value;

    public InventoryItemInstanceValue() { }
    public InventoryItemInstanceValue(InventoryItemInstance? instance) => Value = instance;

    public override string DescribeValue => "<Inventory Item Instance>";

    /// <summary>
    /// Two empty wrappers are equal. The null check is needed because a missing item also yields a
    /// null id, which would match an item whose InstanceId is null.
    /// </summary>
    public override bool IsEqualTo(IValue? other) =>
        other is InventoryItemInstanceValue instance
        && (Value == null) == (instance.Value == null)
        && Value?.InstanceId == instance.Value?.InstanceId;
}
