using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Controls the screen that shows a recipe's result and cost.</summary>
public class CraftingRecipeDetailsPVC : KelvadiPVCBehaviour<CraftingRecipeDetailsPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(CraftingRecipeDetailsPVC));

    internal PanelTypeAssetReference craftingOperationPanel = new(PlayerPanels.GearCraftingOperation);

    // The recipe's result. Set through <see cref="SetContexts"/> before the push.
    public BaseItem? BaseItemContext { get; set; }
    public InventoryItemInstance? InventoryItemContext { get; set; }
    public CraftingRecipeDetail RecipeContext { get; set; } = null!;

    /// <param name="gear">The recipe's result.</param>
    /// <param name="item">The player's instance of the selected item; null when not owned.</param>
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

    /// <summary>Crafts in the modal popup, then closes both the popup and this screen.</summary>
    public async FrameTask OnClickCraftAsync()
    {
        var modal = (await pvcHelper.GetMainPVC<GearCraftingOperationPVC>(craftingOperationPanel))!;
        modal.SetRecipe(RecipeContext);
        await modal.PushModalAndWaitForCompleteOrCancelled();
        playerController.RefreshLocalPlayerInventory().Forget();
        // Pop this screen first, or it would reappear for a moment.
        await pvcHelper.PopMain(this);
        await pvcHelper.PopMain(modal);
    }
}
