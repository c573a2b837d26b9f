/*
 * Carries a recipe's evaluated inputs and possible outputs as plain data, filled by
 * CraftingRecipe.ToDetail. The recipe itself is held as a link, which RecipeId and Recipe share.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy.Crafting;

/// <summary>A recipe with the quantities and chances of one player.</summary>
public class CraftingRecipeDetail : BaseJsonObject
{
    private ContentLink<CraftingRecipe> recipe;

    public string? RecipeId
    {
        get => recipe.Id;
        set => recipe.Id = value;
    }

    public Inputs? CraftingInputs { get; set; }
    public Output? CraftingOutput { get; set; }

    /// <summary>
    /// Left out of the JSON, which carries only RecipeId; the content is resolved through the link.
    /// </summary>
    [JsonIgnore]
    public CraftingRecipe? Recipe => recipe.Content;

    public class Inputs
    {
        public List<ItemQuantityDetail>? Items { get; set; }
        public List<CurrencyQuantityDetail>? Currencies { get; set; }
    }

    public class Output
    {
        public List<OutputPossibility>? PossibleOutputs { get; set; }
    }

    public class OutputPossibility
    {
        public ItemQuantityDetail? ItemQuantity { get; set; }
        /// <summary>
        /// A share from 0 to 1, not a percentage, as ToDetail divides by the total weight.
        /// </summary>
        public double Probability { get; set; }
    }
}
