/*
 * Pairs an item with a quantity and a weight, both kept as value objects and read through typed
 * views.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy.Crafting;

public class CraftingRecipeOutputItem
{
    public BaseItem? Item;
    [JsonIgnore, EternalPlayerContext, NumericValue] public IValue? QuantityValue = NullValue.Instance;

    /// <summary>An output with zero weight is never chosen.</summary>
    [JsonIgnore, EternalPlayerContext, NumericValue] public IValue? WeightValue = new IntValue(1);

    /// <summary>
    /// Cast on each read, so a value of the wrong kind throws here and not when it is assigned.
    /// </summary>
    [JsonIgnore] public IValue<IEternalPlayerContext>? Quantity => (IValue<IEternalPlayerContext>?)QuantityValue;
    [JsonIgnore] public IValue<IEternalPlayerContext>? Weight => (IValue<IEternalPlayerContext>?)WeightValue;
}
