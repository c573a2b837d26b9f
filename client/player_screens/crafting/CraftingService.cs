using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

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
