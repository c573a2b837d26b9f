/*
 * Shows the selected piece large above the list and opens its details, its recipe or sharing. A
 * selected row is copied into a ShowcasedPiece, and ShowPiece draws that copy, through ShowGear
 * for gear and then ShowPicture. Since these steps wait for loads and animations, each piece takes
 * a new showcaseVersion, and a step that finds a newer one stops. Opening a panel stores the copy
 * in openedPiece, which ViewDidAppear later uses to find the piece again in the rebuilt list.
 */
using Trailvex.Client.Player;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

// The showcase: the selected piece, shown large above the list.
public partial class InventoryPV
{
    private const float NameSeconds = 0.25f;
    private const float TurnSeconds = 0.125f;

    /// <summary>
    /// Tints the solid sprite of locked gear, so that it reads as a silhouette behind the lock
    /// icon.
    /// </summary>
    private static readonly Color farBgColor = Palette.Night.WithAlpha(0.5f);

    internal Image roleIcon = null!;
    internal Image itemIcon = null!;
    internal Image lockIcon = null!;
    internal SceneObject equippedLabel = null!;
    internal Label displayNameText = null!;
    internal GearInventoryItemDetails gearItemDetails = null!;
    internal CraftableInventoryItemDetails craftableItemDetails = null!;
    internal GenericInventoryItemDetails genericItemDetails = null!;

    /// <summary>Incremented for each piece shown, so that a stale picture load is dropped.</summary>
    private int showcaseVersion;

    /// <summary>Null until a row has been selected.</summary>
    private ShowcasedPiece? showcased;

    /// <summary>
    /// Copies the row's current values, so later reuse of the pooled row can't change what is
    /// showcased. The row must have an item.
    /// </summary>
    public FrameTask SetShowcasedItem(InventoryListItem listItem)
    {
        showcasedListItem = listItem;
        equippedLabel.SetActive(listItem.IsEquipped);
        return ShowPiece(new(listItem.Item!, listItem.ItemInstance, listItem.CurrentRecipe, listItem.CraftingCurrentProgress, listItem.CraftingMaxProgress));
    }

    /// <summary>Opens the showcased gear's details screen and, once that closes, refreshes the row if the gear was upgraded.</summary>
    public async FrameTask ShowGearDetailsPanel()
    {
        if (showcased?.Item is not Gear gear)
        {
            log.Warn("Cannot show gear details panel because the current showcased item is not a piece of gear.");
            return;
        }

        // Taken before the first await, because another piece may become the showcased one while
        // the details screen is open.
        var instance = showcased.Instance;
        // Keeps the level from before the visit. If the copy says 4 and the same instance is at 5
        // on return, WasJustUpgradedOrCrafted selects its row.
        openedPiece = showcased;
        GearDetailsPVC details = null!;
        // The callback assigns details and resets its flags, so the wait below depends on this
        // push having run it.
        await PVCHelper.Instance.MainPVCActionThenPush<GearDetailsPVC>(gearDetailsPanel, controller =>
        {
            details = controller;
            (details.Complete, details.DidGearUpgrade, details.GearContext, details.ItemContext) = (false, false, gear, instance);
        });
        var stack = PVCHelper.Instance.MainStack.Cached!;
        // Ends when the details screen reports completion or has left the stack, so closing it by
        // another way doesn't leave this waiting.
        await FrameTask.WaitUntil(() => details.Complete || !stack.Contains(details));
        // The list may have been rebuilt meanwhile. The row is updated only if it still exists and
        // shows the same instance; two missing instances also count as equal.
        if (!details.DidGearUpgrade || !showcasedListItem.Exists() || showcasedListItem.ItemInstance?.InstanceId != instance?.InstanceId)
            return;
        // Looks the instance up again by ID, so that the row shows the upgraded state.
        showcasedListItem.UpdateDisplay(
            gear, PlayerController.Instance.GetItemInstanceFromInstanceId(instance?.InstanceId), true, showcasedListItem.IsEquipped);
        // Makes a fresh copy, with the new level, and redraws the showcase from it.
        await SetShowcasedItem(showcasedListItem);
    }

    public void OnShowGearDetailsPanel() => ShowGearDetailsPanel().Forget();

    public void OnShowCraftingDetails()
    {
        if (showcased?.Recipe is not { } detail)
            return;
        // A recipe whose game data is missing is null and fails this test too, which is why the
        // message reads it with null checks.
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
        if (showcased?.Recipe is not { } detail)
        {
            log.Warn("Cannot show CraftingRecipeDetail because selected item has no available crafting recipe.");
            return;
        }

        // Reached only by direct callers of this method, since OnShowCraftingDetails has already
        // thrown for a null recipe.
        if (detail.Recipe is not { } recipe)
        {
            log.Warn("Cannot show CraftingRecipeDetail because the recipe GameData for the recipe detail was not found.");
            return;
        }

        var instance = showcased.Instance;
        openedPiece = showcased;
        // The panel is opened for the recipe's first output, so the recipe must have at least one.
        await PVCHelper.Instance.MainPVCActionThenPush<CraftingRecipeDetailsPVC>(
            recipeDetailsPanel,
            controller => controller.SetContexts(recipe.RecipeOutputs[0].Item, instance, detail));
    }

    public void OnShareButtonClicked()
    {
        if (showcased?.Item is not Gear gear)
            return;
        var level = gear.GetGearLevel(showcased.Instance).Level;
        GearSharing.ShareGear(level, displayNameText.Text);
    }

    /// <summary>Draws the showcase again when no row is selected: its picture is hidden whenever the screen appears.</summary>
    private void RefreshShowcase()
    {
        // With an earlier piece, the copy is redrawn with its instance looked up again, as the
        // inventory may have changed since.
        if (showcased == null)
            displayNameText.Text = "Pick a piece";
        else
            ShowPiece(showcased with { Instance = PlayerController.Instance.GetItemInstanceFromInstanceId(showcased.Instance?.InstanceId) }).Forget();
    }

    private async FrameTask ShowPiece(ShowcasedPiece piece)
    {
        // Raised before any await. If piece 7 is still loading when piece 8 is picked, 7 no longer
        // matches and its result is dropped.
        var version = ++showcaseVersion;
        showcased = piece;
        displayNameText.TweenText(piece.Item.DisplayName ?? "", NameSeconds);

        var gear = piece.Item as Gear;
        // Exactly one of the three detail views is active: gear, other items with a recipe, or the
        // rest.
        gearItemDetails.SceneObject.SetActive(gear != null);
        craftableItemDetails.SceneObject.SetActive(gear == null && piece.Recipe != null);
        genericItemDetails.SceneObject.SetActive(gear == null && piece.Recipe == null);
        roleIcon.SceneObject.SetActive(gear != null);
        // Hidden until ShowGear learns whether the new piece is locked, so the previous lock
        // doesn't linger.
        lockIcon.SceneObject.SetActive(false);
        if (gear != null)
        {
            await ShowGear(gear, piece.Instance, version);
            return;
        }

        if (piece.Recipe != null)
            craftableItemDetails.SetShowcasedItem(piece.Item, piece.CraftingProgress, piece.CraftingMaxProgress);
        else
            genericItemDetails.SetShowcasedItem(piece.Item);
        // The load is requested before ShowPicture starts shrinking the old picture, so the two
        // waits can overlap.
        await ShowPicture(piece.Item.ImageReference.LoadIfAny(), Color.White, version);
    }

    private async FrameTask ShowGear(Gear gear, InventoryItemInstance? instance, int version)
    {
        roleIcon.Sprite = gear.Role?.ColoredIcon;
        var (isLocked, _) = await gearItemDetails.SetShowcasedGearAsync(gear, instance);
        // Another piece may have been picked, or the screen destroyed, during the await above.
        if (version != showcaseVersion || !this.Exists())
            return;
        lockIcon.SceneObject.SetActive(isLocked);
        if (isLocked)
            await ShowPicture(gear.SolidSpriteReference.LoadIfAny(), farBgColor, version);
        else
            await ShowPicture(gear.GetInstanceSprite(instance), Color.White, version);
    }

    /// <summary>The last piece's picture shrinks away, the new one grows.</summary>
    private async FrameTask ShowPicture(FrameTask<Sprite?> loading, Color tint, int version)
    {
        // Skipped at scale zero, which ViewDidAppear sets so that the first picture only grows.
        if (itemIcon.Transform.LocalScale != default)
            await itemIcon.Transform.TweenScale(0, TurnSeconds).Finished();
        var sprite = await loading;
        // Checked after both waits. A stale call leaves the icon shrunk, and the newer call grows
        // it with its own sprite.
        if (version != showcaseVersion || !this.Exists())
            return;
        (itemIcon.Sprite, itemIcon.Color) = (sprite, tint);
        // Not awaited, so the returned task completes while the picture is still growing.
        itemIcon.Transform.TweenScale(1, TurnSeconds);
    }

    /// <summary>A copy of what a row showed. Rows are pooled, so the row itself may stand for another piece by now.</summary>
    private sealed record ShowcasedPiece(
        BaseItem Item, InventoryItemInstance? Instance, CraftingRecipeDetail? Recipe, int CraftingProgress, int CraftingMaxProgress)
    {
        /// <summary>The level when the copy was made: an upgrade changes the instance in place.</summary>
        public int Level { get; init; } = Instance.GetGearLevelOrOne();
    }
}
