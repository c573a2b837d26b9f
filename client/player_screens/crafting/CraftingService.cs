using Trailvex.Client.Host;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Makes the backend call of crafting.</summary>
public class CraftingService : GameService<CraftingService>
{
    /// <param name="inputItemInstances">The instances to consume; null to leave the choice to the backend.</param>
    /// <param name="serverCanAutoSelectItemInstances">Lets the backend choose instances to consume.</param>
    /// <exception cref="RequestErrorException">The request fails.</exception>
    public FrameTask<CraftingResponse> CraftItemAsync(
        CraftingRecipe recipe, List<InventoryItemInstance>? inputItemInstances, bool serverCanAutoSelectItemInstances) =>
        CallFunction(CraftingFunctions.CraftItem, new CraftingRequest
        {
            RecipeId = recipe.Id,
            ItemInstanceIds = inputItemInstances?.Select(instance => instance.InstanceId!).Distinct().ToList(),
            AutoSelectCraftingItemInstances = serverCanAutoSelectItemInstances,
        }, actOnce: true);
}
