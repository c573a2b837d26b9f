/*
 * Describes a recipe whose quantities and weights are value providers, so they can differ between
 * players. ToDetail evaluates them for one player's context and returns plain numbers, with the
 * output weights turned into probabilities.
 */
namespace OskelShared.Package.Model.Economy.Crafting;

/// <summary>Turns items and money into one of several items.</summary>
[EternalPlayerContext]
public class CraftingRecipe : GameData, ICraftingRecipe
{
    /// <summary>
    /// Outputs below this weight are left out of the detail.
    /// </summary>
    private const double SmallestWeight = 0.001;

    /// <summary>
    /// ToDetail builds the detail whatever this says.
    /// </summary>
    public bool Enabled = true;

    /// <summary>
    /// ToDetail reads the item of each element, so both must be set.
    /// </summary>
    [CollectionLength(AllowNullElements = false)]
    public List<CraftingRecipeInputItem> ItemInputs = [];

    [CollectionLength(AllowNullElements = false)]
    public List<CraftingRecipeInputCurrency> CurrencyInputs = [];

    /// <summary>The possible outputs; one is chosen at random by weight.</summary>
    public List<CraftingRecipeOutputItem> RecipeOutputs = [];

    /// <summary>The recipe as it stands for one player.</summary>
    public CraftingRecipeDetail ToDetail(IEternalPlayerContext eternalPlayerContext)
    {
        // ToList evaluates each quantity and weight once; otherwise the sum and the probabilities
        // would each ask the providers again.
        var outputs = RecipeOutputs
            .Select(output => (Item: Quantity(output.Item, output.Quantity), Weight: Number(output.Weight).AsDouble()))
            .Where(output => output.Weight >= SmallestWeight)
            .ToList();
        // Taken after the filter, so the remaining probabilities add up to 1: weights 3, 1 and 0
        // give 0.75 and 0.25. If no output is left, the total is 0 but nothing is divided by it.
        var totalWeight = outputs.Sum(output => output.Weight);

        // A non-stackable input counts as exactly 1 and its Quantity is not evaluated.
        return new CraftingRecipeDetail
        {
            RecipeId = Id,
            CraftingInputs = new CraftingRecipeDetail.Inputs
            {
                Items = ItemInputs.Select(input => input.Item!.Stackable
                    ? Quantity(input.Item, input.Quantity)
                    : new ItemQuantityDetail { ItemId = input.Item.Id, Quantity = 1 }).ToList(),
                Currencies = CurrencyInputs.Select(input => new CurrencyQuantityDetail
                {
                    CurrencyId = input.Currency!.Id,
                    Quantity = Number(input.Quantity).AsInt(),
                }).ToList(),
            },
            CraftingOutput = new CraftingRecipeDetail.Output
            {
                PossibleOutputs = outputs.Select(output => new CraftingRecipeDetail.OutputPossibility
                {
                    ItemQuantity = output.Item,
                    Probability = output.Weight / totalWeight,
                }).ToList(),
            },
        };

        // The provider must be set and yield a numeric value; otherwise this throws.
        INumericValue Number(IValue<IEternalPlayerContext>? value) => (INumericValue)value!.ProvideValue(eternalPlayerContext)!;

        ItemQuantityDetail Quantity(BaseItem? item, IValue<IEternalPlayerContext>? quantity) =>
            new() { ItemId = item!.Id, Quantity = Number(quantity).AsInt() };
    }
}
