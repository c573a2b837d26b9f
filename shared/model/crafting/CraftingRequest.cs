/*
 * Carries a recipe's id and the item instances to use up for it, which the caller names or leaves
 * to the backend. Attributes on the id declare its checks: a valid GUID that belongs to an
 * existing recipe.
 */
namespace OskelShared.Package.Model.Economy.Crafting;

public class CraftingRequest : BaseJsonObject
{
    [MustBeValidGuid(ErrorMessage = "Invalid recipe id.")]
    [GameDataExists(typeof(CraftingRecipe), ErrorCode = PlayFabErrorCode.ContentNotFound, ErrorMessage = "Recipe not found.")]
    public string? RecipeId { get; set; }

    /// <summary>The instances to consume.</summary>
    public List<string>? ItemInstanceIds { get; set; }

    /// <summary>The backend chooses the instances.</summary>
    public bool AutoSelectCraftingItemInstances { get; set; }
}
