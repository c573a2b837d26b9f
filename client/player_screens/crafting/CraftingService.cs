using Trailvex.Client.Host;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Asks the backend to make something.</summary>
public class CraftingService : GameService<CraftingService>
{
    /// <param name="inputItemInstances">What to use up; none when the backend may choose it all.</param>
    /// <param name="serverCanAutoSelectItemInstances">The backend may choose what to use up.</param>
    /// <exception cref="RequestErrorException">The backend refuses.</exception>
    public FrameTask<CraftingResponse> CraftItemAsync(
        CraftingRecipe recipe, List<InventoryItemInstance>? inputItemInstances, bool serverCanAutoSelectItemInstances) =>
        CallFunction(CraftingFunctions.CraftItem, new CraftingRequest
        {
            RecipeId = recipe.Id,
            ItemInstanceIds = inputItemInstances?.Select(instance => instance.InstanceId!).Distinct().ToList(),
            AutoSelectCraftingItemInstances = serverCanAutoSelectItemInstances,
        });
}
