/*
 * Redraws a card from its item and its selected and equipped flags. UpdateDisplay first switches
 * the gear or the item elements on, then draws the selection, and then DrawGear or DrawItem fills
 * in the rest and may switch elements off again, so that order has to stay. FindRecipe and
 * DrawSparks leave CurrentRecipe for the steps after them. Cards are pooled, so a redraw also has
 * to undo what the previous item left, and ShowPicture uses pictureVersion to drop a load that a
 * later redraw has replaced.
 */
using System.Globalization;
using Trailvex.Client.Player;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

// Updates the card's visuals from its item.
public partial class InventoryListItem
{
    /// <param name="itemInstance">Null for gear that the player doesn't own.</param>
    public void UpdateDisplay(BaseItem item, InventoryItemInstance? itemInstance, bool selected, bool equipped)
    {
        (Item, ItemInstance, IsSelected, IsEquipped) = (item, itemInstance, selected, equipped);
        UpdateDisplay();
    }

    public void UpdateDisplay()
    {
        var isGear = Item is Gear;
        foreach (var part in gearObjects)
            part.SetActive(isGear);
        foreach (var part in itemObjects)
            part.SetActive(!isGear);
        backgroundImage.TweenColor(GroundColor, FadeSeconds);
        lockedIcon.SceneObject.SetActive(IsLocked);
        maxLevelLabel.SetActive(false);
        ShowSelection();
        if (Item is Gear gear)
            DrawGear(gear);
        else
            DrawItem(Item!);
    }

    private Color GroundColor => IsEquipped ? equippedBgColor : IsMissing ? lockedBgColor : Palette.Card;

    /// <summary>A selected card grows over its neighbours.</summary>
    private void ShowSelection()
    {
        // Raised before growing, so that the card isn't drawn under its neighbours meanwhile.
        if (IsSelected)
            canvas.SortingOrder = 1;
        // Lowered after shrinking, for the same reason. The flag is read when the tween ends, so a
        // card selected again in the meantime stays on top.
        Transform.TweenScale(RestingScale, FadeSeconds).OnComplete(() => canvas.SortingOrder = IsSelected ? 1 : 0);
        borderImage.TweenColor(IsEquipped ? equippedBorderColor : IsSelected ? selectedBorderColor : restingBorderColor, FadeSeconds);
        gearSelectedBorderImage.Style = gearSelectedBorderImage.Style with { Border = IsEquipped ? Palette.Sun : selectedBorderColor };
        // The group also holds the card's buttons, which must not take presses while it is faded
        // out.
        gearSelectedBorderCanvasGroup.BlocksRaycasts = IsSelected;
        gearSelectedBorderCanvasGroup.TweenAlpha(IsSelected ? 1 : 0, FadeSeconds);
    }

    private void DrawGear(Gear gear)
    {
        var isMax = gear.IsMaxLevel(ItemInstance);
        var isReady = !isMax && gear.IsUpgradableWithExp(ItemInstance);
        levelText.Text = string.Create(CultureInfo.InvariantCulture, $"Lv.{ItemInstance.GetGearLevelOrOne()}");
        healthText.Text = gear.GetGearLevel(ItemInstance).Health.ToString(CultureInfo.InvariantCulture);
        maxLevelLabel.SetActive(isMax);
        // Either branch also sets CurrentRecipe, which ShowMarks reads at the end.
        if (IsMissing)
            isReady = DrawCrafting(gear);
        else
            DrawSparks(gear, isMax, isReady);
        craftingButton.SceneObject.SetActive(IsMissing && isReady);
        upgradeReadyLabel.SetActive(isReady);
        // One arrow serves both meanings: ready to craft for missing gear, ready to upgrade for
        // other gear.
        upgradeArrowIcon.Color = IsMissing ? craftingProgressColor : readyForUpgradeColor;
        levelText.Color = isReady ? Palette.TealDeep : Palette.Ink;

        var role = RoleLook.Of(gear.Role);
        (roleIcon.Sprite, roleBgImage.Color) = (gear.Role?.ColoredIcon, role.Tint);
        footerBgImage.Color = isReady && !IsMissing ? readyFooterColor : GroundColor;
        // Locked gear uses its solid sprite when it has one. The grey tint follows IsMissing
        // instead, which also covers gear that has no instance but isn't locked.
        ShowPicture(IsLocked && gear.SolidSpriteReference != null ? gear.SolidSpriteReference.LoadIfAny() : gear.GetInstanceSprite(ItemInstance), IsMissing);
        ShowMarks(isMax);
    }

    private void ShowMarks(bool isMax)
    {
        equippedIcon.SetActive(IsEquipped);
        equippedLabel.SetActive(IsEquipped);
        recommendedIcon.SetActive(IsRecommended);
        roleIcon.SceneObject.SetActive(!IsRecommended);
        fragmentIcon.SceneObject.SetActive(IsMissing && CurrentRecipe != null);
        // Locked gear shows the bar when there is a recipe and the Locked label when there isn't.
        // Unlocked gear has the bar until the maximum level.
        gearProgressBar.SetActive(IsLocked ? CurrentRecipe != null : !isMax);
        lockedLabel.SetActive(IsLocked && CurrentRecipe == null);
        levelText.SceneObject.SetActive(!IsLocked);
        healthLabel.SetActive(!IsMissing);
        roleBgImage.SceneObject.SetActive(!IsMissing);
        equipButton.SceneObject.SetActive(!IsEquipped && !IsLocked);
        infoButton.SceneObject.SetActive(!IsEquipped && IsLocked);
        // A list without a view has nothing to receive the button presses, so its cards keep the
        // figures even when selected.
        var hasButtons = IsSelected && !IsEquipped && ListHandler is InventoryListHandler { View: not null };
        gearButtons.SetActive(hasButtons);
        gearFigures.SetActive(!hasButtons);
    }

    /// <summary>Shows the gear's crafting progress. True when the player has enough fragments.</summary>
    private bool DrawCrafting(Gear gear)
    {
        var (required, owned) = FindRecipe(gear);
        if (CurrentRecipe == null)
            return false;
        gearProgressBarImage.FillAmount = (float)owned / required;
        gearProgressBarImage.Color = craftingProgressColor;
        if (CurrentRecipe.CraftingInputs?.Items?.FirstOrDefault()?.Item?.ImageReference is { } fragment)
            fragment.LoadAndAssignSprite(fragmentIcon);
        return owned >= required;
    }

    private void DrawSparks(Gear gear, bool isMax, bool isReady)
    {
        // Clears the recipe that the card's previous item may have left behind.
        CurrentRecipe = null;
        // Returns before the division; ShowMarks hides the bar at the maximum level.
        if (isMax)
            return;
        gearProgressBarImage.FillAmount = (float)PlayerController.GetCountOfSparksForGear(gear) / gear.GetNextGearLevel(ItemInstance).ExperiencePoints;
        gearProgressBarImage.Color = isReady ? readyForUpgradeColor : inProgressColor;
    }

    private void DrawItem(BaseItem item)
    {
        var (required, owned) = FindRecipe(item);
        var hasRecipe = CurrentRecipe != null;
        var isReady = hasRecipe && owned >= required;
        (CraftingCurrentProgress, CraftingMaxProgress) = hasRecipe ? (owned, required) : (-1, -1);
        itemProgressBar.SetActive(hasRecipe);
        craftingReadyLabel.SetActive(isReady);
        if (hasRecipe)
            itemProgressBarImage.FillAmount = (float)owned / required;
        itemProgressBarImage.Color = isReady ? readyForUpgradeColor : craftingProgressColor;
        // With a recipe this is the count that the recipe lookup gave, so the text agrees with the
        // bar.
        quantityText.Text = "x" + (hasRecipe ? owned : PlayerController.Instance.CountOfAllItem(item)).TryFormatAsVeryLargeNumber();
        (roleBgImage.Color, footerBgImage.Color) = (Palette.Paper, isReady ? readyFooterColor : footerBgColor);
        // ShowMarks hides this for missing gear, and the card may have shown one before.
        roleBgImage.SceneObject.SetActive(true);
        ShowPicture(item.ImageReference.LoadIfAny(), false);
    }

    private (int Required, int Owned) FindRecipe(BaseItem item)
    {
        (CurrentRecipe, var required, var owned) = PlayerController.FindCraftingRecipeDetailForItem(item);
        return (required, owned);
    }

    private void ShowPicture(FrameTask<Sprite?> loading, bool isShadow)
    {
        // Two redraws in a row take 1 and 2; the load that holds 1 finds 2 in the field and stops.
        var version = ++pictureVersion;
        if (!loading.IsCompleted)
            itemImage.SceneObject.SetActive(false); // a pooled card still shows its previous item's picture
        Show().Forget();

        async FrameTask Show()
        {
            var picture = await loading;
            if (version != pictureVersion || !itemImage.Exists())
                return;
            (itemImage.Sprite, itemImage.Color) = (picture, isShadow ? grayColor : Color.White);
            // Brings the image back after a wait, or hides it when there is no picture.
            itemImage.SceneObject.SetActive(picture != null);
        }
    }
}
