using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Shows what a recipe makes and what it takes.</summary>
public class CraftingRecipeDetailsPVC : KelvadiPVCBehaviour<CraftingRecipeDetailsPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(CraftingRecipeDetailsPVC));

    internal PanelTypeAssetReference craftingOperationPanel = new(PlayerPanels.GearCraftingOperation);

    // Set by whoever opens the screen.
    public BaseItem? BaseItemContext { get; set; }
    public InventoryItemInstance? InventoryItemContext { get; set; }
    public CraftingRecipeDetail RecipeContext { get; set; } = null!;

    /// <param name="gear">What the recipe makes.</param>
    /// <param name="item">The player's own one, if there is one.</param>
    public void SetContexts(BaseItem? gear, InventoryItemInstance? item, CraftingRecipeDetail recipe) =>
        (BaseItemContext, InventoryItemContext, RecipeContext) = (gear, item, recipe);

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        if (BaseItemContext == null)
            log.Error("Can't display gear! No context was set");
        else
            View!.SetShowcasedItem(BaseItemContext, InventoryItemContext, RecipeContext);
    }

    public void OnClickCraft() => OnClickCraftAsync().Forget();

    /// <summary>Makes it, and leaves with the popup that has shown it.</summary>
    public async FrameTask OnClickCraftAsync()
    {
        var modal = (await pvcHelper.GetMainPVC<GearCraftingOperationPVC>(craftingOperationPanel))!;
        modal.SetRecipe(RecipeContext);
        await modal.PushModalAndWaitForCompleteOrCancelled();
        playerController.RefreshLocalPlayerInventory().Forget();
        // This screen first, or it would come up again for a moment.
        await pvcHelper.PopMain(this);
        await pvcHelper.PopMain(modal);
    }
}
