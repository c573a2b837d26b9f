/*
 * Pairs an item with a quantity that is kept as a value object and read through a typed view.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy.Crafting;

public class CraftingRecipeInputItem
{
    public BaseItem? Item;
    [JsonIgnore, EternalPlayerContext, NumericValue] public IValue? QuantityValue = NullValue.Instance;

    /// <summary>
    /// The cast throws on a value of another kind; null passes through.
    /// </summary>
    [JsonIgnore] public IValue<IEternalPlayerContext>? Quantity => (IValue<IEternalPlayerContext>?)QuantityValue;
}
