using Trailvex.Client.Utility;

namespace Trailvex.Client.Player;

// The player's crafting recipes.
public partial class PlayerController
{
    private Dictionary<string, CraftingRecipeDetail>? craftingRecipes;

    private List<CraftingRecipeDetail> CachedCraftingRecipes => CachedLocalPlayerProfileResponse?.Assets?.CraftingRecipes ?? [];

    /// <summary>
    /// Of the recipes that take or make the item, the one whose inputs the player owns most exactly, with the number it takes and the number owned.
    /// </summary>
    public static (CraftingRecipeDetail? Recipe, int Required, int Owned) FindCraftingRecipeDetailForItem(BaseItem item)
    {
        var player = Instance;
        return player.CachedCraftingRecipes
            .Where(recipe => recipe.CraftingInputs?.Items != null && (Takes(recipe, item) || Makes(recipe, item)))
            .Select(recipe => DetermineRecipeQuantities(recipe, player.CachedInventoryItems))
            .OrderBy(quantities => Math.Abs(quantities.Owned - quantities.Required))
            .FirstOrDefault();
    }

    /// <summary>How many input items the recipe takes, and how many of these items there are.</summary>
    public static (CraftingRecipeDetail? Recipe, int Required, int Owned) DetermineRecipeQuantities(
        CraftingRecipeDetail recipe,
        List<InventoryItemInstance> ownedItems)
    {
        var inputs = recipe.CraftingInputs?.Items ?? [];
        var ids = inputs.Select(input => input.ItemId).ToHashSet();
        return (recipe, inputs.Sum(input => input.Quantity), ownedItems.Where(instance => ids.Contains(instance.ItemId)).GetTotalQuantity());
    }

    public CraftingRecipeDetail? GetCraftingRecipeById(string recipeID) => craftingRecipes?.GetValueOrDefault(recipeID);

    public CraftingRecipeDetail? GetCraftingRecipeByInput(BaseItem input) => CachedCraftingRecipes.Find(recipe => Takes(recipe, input));

    public bool IsItemCraftable(BaseItem item) => CachedCraftingRecipes.Exists(recipe => Makes(recipe, item));

    /// <summary>Whether the recipe makes only gear that the player already has.</summary>
    public bool HasResultOf(CraftingRecipeDetail recipe) => recipe.CraftingOutput?.PossibleOutputs is { Count: > 0 } outputs
        && outputs.TrueForAll(output => output.ItemQuantity?.Item is Gear gear && !IsGearLockedForPlayer(gear));

    private bool HasAllInputsFor(CraftingRecipeDetail recipe) =>
        recipe.CraftingInputs?.Items != null && DetermineRecipeQuantities(recipe, CachedInventoryItems) is var (_, required, owned) && owned >= required;

    private static bool Takes(CraftingRecipeDetail recipe, BaseItem item) => recipe.CraftingInputs?.Items?.Exists(input => input.ItemId == item.Id) == true;

    private static bool Makes(CraftingRecipeDetail recipe, BaseItem item) =>
        recipe.CraftingOutput?.PossibleOutputs?.Exists(output => output.ItemQuantity?.ItemId == item.Id) == true;
}
