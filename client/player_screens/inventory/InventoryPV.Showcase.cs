using Trailvex.Client.Player;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

// The chosen piece.
public partial class InventoryPV
{
    private const float NameSeconds = 0.25f;
    private const float TurnSeconds = 0.125f;

    private static readonly Color shadowColor = Palette.Night.WithAlpha(0.5f);

    internal Image roleIcon = null!;
    internal Image itemIcon = null!;
    internal Image lockIcon = null!;
    internal SceneObject equippedLabel = null!;
    internal Label displayNameText = null!;
    internal GearInventoryItemDetails gearItemDetails = null!;
    internal CraftableInventoryItemDetails craftableItemDetails = null!;
    internal GenericInventoryItemDetails genericItemDetails = null!;

    /// <summary>Grows with every piece that is shown: what arrives late for an older one is dropped.</summary>
    private int showcaseTurn;

    public async FrameTask SetShowcasedItem(InventoryListItem listItem)
    {
        var turn = ++showcaseTurn;
        showcasedListItem = listItem;
        var (item, instance) = (listItem.Item!, listItem.ItemInstance);
        displayNameText.TweenText(item.DisplayName ?? "", NameSeconds);
        equippedLabel.SetActive(listItem.IsEquipped);

        var gear = item as Gear;
        gearItemDetails.SceneObject.SetActive(gear != null);
        craftableItemDetails.SceneObject.SetActive(gear == null && listItem.CurrentRecipe != null);
        genericItemDetails.SceneObject.SetActive(gear == null && listItem.CurrentRecipe == null);
        roleIcon.SceneObject.SetActive(gear != null);
        lockIcon.SceneObject.SetActive(false);
        if (gear != null)
        {
            await ShowGear(gear, instance, turn);
            return;
        }

        if (listItem.CurrentRecipe != null)
            craftableItemDetails.SetShowcasedItem(item, listItem.CraftingCurrentProgress, listItem.CraftingMaxProgress);
        else
            genericItemDetails.SetShowcasedItem(item);
        await ShowPicture(item.ImageReference.LoadIfAny(), Color.White, turn);
    }

    /// <summary>Opens the screen of the gear that is shown, and takes over what has become of it there.</summary>
    public async FrameTask ShowGearDetailsPanel()
    {
        if (showcasedListItem?.Item is not Gear gear)
        {
            log.Warn("Cannot show gear details panel because the current showcased item is not a piece of gear.");
            return;
        }

        var instance = showcasedListItem.ItemInstance;
        KeepShowcase();
        GearDetailsPVC details = null!;
        await PVCHelper.Instance.MainPVCActionThenPush<GearDetailsPVC>(gearDetailsPanel, controller =>
        {
            details = controller;
            (details.Complete, details.DidGearUpgrade, details.GearContext, details.ItemContext) = (false, false, gear, instance);
        });
        var stack = PVCHelper.Instance.MainStack.Cached!;
        await FrameTask.WaitUntil(() => details.Complete || !stack.Contains(details));
        if (!details.DidGearUpgrade || !showcasedListItem.Exists() || showcasedListItem.ItemInstance?.InstanceId != instance?.InstanceId)
            return;
        showcasedListItem.UpdateDisplay(
            gear, PlayerController.Instance.GetItemInstanceFromInstanceId(instance?.InstanceId), true, showcasedListItem.IsEquipped);
        await SetShowcasedItem(showcasedListItem);
    }

    public void OnShowGearDetailsPanel() => ShowGearDetailsPanel().Forget();

    public void OnShowCraftingDetails()
    {
        if (showcasedListItem?.CurrentRecipe is not { } detail)
            return;
        if (detail.Recipe is not GearModCraftingRecipe)
        {
            throw new InvalidOperationException(
                $"Crafting with recipe {detail.Recipe?.Name} ID=\"{detail.RecipeId}\" of type {detail.Recipe?.GetType().Name} is not allowed. "
                + "Currently only GearModCraftingRecipe is supported.");
        }

        ShowRecipeInfoPanel().Forget();
    }

    public async FrameTask ShowRecipeInfoPanel()
    {
        if (showcasedListItem?.CurrentRecipe is not { } detail)
        {
            log.Warn("Cannot show CraftingRecipeDetail because selected item has no available crafting recipe.");
            return;
        }

        if (detail.Recipe is not { } recipe)
        {
            log.Warn("Cannot show CraftingRecipeDetail because the recipe GameData for the recipe detail was not found.");
            return;
        }

        var instance = showcasedListItem.ItemInstance;
        KeepShowcase();
        await PVCHelper.Instance.MainPVCActionThenPush<CraftingRecipeDetailsPVC>(
            recipeDetailsPanel,
            controller => controller.SetContexts(recipe.RecipeOutputs[0].Item, instance, detail));
    }

    public void OnShareButtonClicked()
    {
        if (showcasedListItem?.Item is not Gear gear)
            return;
        var level = gear.GetGearLevel(showcasedListItem.ItemInstance).Level;
        GearSharing.ShareGear(level, displayNameText.Text);
    }

    private async FrameTask ShowGear(Gear gear, InventoryItemInstance? instance, int turn)
    {
        roleIcon.Sprite = gear.Role?.ColoredIcon;
        var (isLocked, _) = await gearItemDetails.SetShowcasedGearAsync(gear, instance);
        if (turn != showcaseTurn || !this.Exists())
            return;
        lockIcon.SceneObject.SetActive(isLocked);
        if (isLocked)
            await ShowPicture(gear.SolidSpriteReference.LoadIfAny(), shadowColor, turn);
        else
            await ShowPicture(gear.GetInstanceSprite(instance), Color.White, turn);
    }

    /// <summary>The last piece's picture shrinks away, the new one grows.</summary>
    private async FrameTask ShowPicture(FrameTask<Sprite?> loading, Color tint, int turn)
    {
        if (itemIcon.Transform.LocalScale != default)
            await itemIcon.Transform.TweenScale(0, TurnSeconds).Finished();
        var sprite = await loading;
        if (turn != showcaseTurn || !this.Exists())
            return;
        (itemIcon.Sprite, itemIcon.Color) = (sprite, tint);
        itemIcon.Transform.TweenScale(1, TurnSeconds);
    }
}
