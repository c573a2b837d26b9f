/*
 * Shows one gear at a time as locked, maxed or in progress. SetShowcasedGearAsync derives the
 * state, sets the texts and buttons, then goes through SetupProgressBarAsync to ShowProgress,
 * where both the crafting and the spark paths end. The texts and the bar are written before the
 * icon load is awaited, so a slow load holds up the icon and the returned state but not the rest.
 * Overlapping calls share pictureVersion, which decides whose icon is kept.
 */
using System.Globalization;
using Trailvex.Client.Player;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Inventory details of the selected gear: level, health, skills, and its upgrade or crafting progress.</summary>
public partial class GearInventoryItemDetails : Component
{
    internal Image sparkImage = null!;
    internal Image progressBar = null!;
    internal SceneObject levelUpArrowIcon = null!;
    internal Label levelText = null!;
    internal Label progressText = null!;
    internal Label hpText = null!;
    internal Button upgradeButton = null!;
    internal Button detailsButton = null!;
    internal Button recipeButton = null!;
    internal SkillListHandler skillList = null!;
    internal Color maxedColor = Palette.Mint;
    internal Color progressColor = Palette.Sun;
    internal Color craftingColor = Palette.Rarity[3];

    /// <summary>Opens the gear details screen.</summary>
    internal Action? onShowDetails;

    /// <summary>Opens the recipe of gear that the player doesn't own.</summary>
    internal Action? onCraft;

    /// <summary>Incremented for each gear shown, so that a stale icon load is dropped.</summary>
    private int pictureVersion;

    public async FrameTask<(bool IsLocked, bool IsMaxed)> SetShowcasedGearAsync(Gear gear, InventoryItemInstance? itemInstance)
    {
        // Default gear counts as unlocked even without an instance, so a null instance alone
        // doesn't mean locked.
        var isLocked = itemInstance == null && !gear.IsDefault;
        var isMaxed = gear.IsMaxLevel(itemInstance);
        var level = gear.GetGearLevel(itemInstance);
        hpText.Text = level.Health.ToString(CultureInfo.InvariantCulture);
        levelText.Text = isLocked ? "???" : string.Create(CultureInfo.InvariantCulture, $"Lv.{level.Level}");
        SetupGearSkillsList(gear, itemInstance);
        var canUpgrade = !isLocked && !isMaxed && gear.IsUpgradableWithExp(itemInstance);
        upgradeButton.Interactable = canUpgrade;
        levelUpArrowIcon.SetActive(canUpgrade);
        // Recipe and Details take turns: locked gear that can be crafted gets Recipe, other gear
        // gets Details.
        var hasRecipe = isLocked && PlayerController.Instance.IsItemCraftable(gear);
        recipeButton.SceneObject.SetActive(hasRecipe);
        detailsButton.SceneObject.SetActive(!hasRecipe);
        await SetupProgressBarAsync(gear, itemInstance, gear.GetNextGearLevel(itemInstance), isMaxed, isLocked);
        return (isLocked, isMaxed);
    }

    public FrameTask SetupProgressBarAsync(Gear gear, InventoryItemInstance? itemInstance, GearLevel nextLevel, bool isMaxed, bool isLocked)
    {
        if (isLocked)
            return ShowCrafting(gear);
        // Unlocked default gear may have no instance, and then counts as 0 sparks.
        var sparks = itemInstance == null ? 0 : PlayerController.GetCountOfSparksForGear(itemInstance);
        // Order matters: maxed wins over a missing instance, so the text is MAX for both.
        var (color, text) = (isMaxed, itemInstance) switch
        {
            (true, _) => (maxedColor, "MAX"),
            (_, null) => (progressColor, ""),
            _ => (progressColor, Fraction(sparks, nextLevel.ExperiencePoints)),
        };
        // Maxed gear gets a full bar without dividing by the next level's points. Otherwise 50
        // sparks of 200 fill 0.25.
        return ShowProgress(gear.SparksItem, color, isMaxed ? 1 : (float)sparks / nextLevel.ExperiencePoints, text);
    }

    public void SetupGearSkillsList(Gear gear, InventoryItemInstance? itemInstance) => skillList.ShowSkills(gear, itemInstance, showUpgrade: false);

    /// <summary>Shows locked gear's crafting progress or, without a recipe, the player level that grants it.</summary>
    private FrameTask ShowCrafting(Gear gear)
    {
        var (recipe, required, owned) = PlayerController.FindCraftingRecipeDetailForItem(gear);
        // The bar takes the icon of the recipe's first input; a recipe without inputs hides the
        // icon.
        return recipe == null
            ? ShowProgress(null, Palette.Mist, 0, GearSource.LevelThatGives(gear) is { } level ? $"Yours at level {level}" : "Not found yet")
            : ShowProgress(recipe.CraftingInputs?.Items?.FirstOrDefault()?.Item, craftingColor, (float)owned / required, Fraction(owned, required));
    }

    /// <param name="item">The item that the bar counts, for its icon; null hides the icon.</param>
    private async FrameTask ShowProgress(BaseItem? item, Color color, float share, string text)
    {
        // Taken before the wait. If gear A's icon arrives after gear B was shown, A holds 1 while
        // the field is 2, and A's icon is dropped.
        var version = ++pictureVersion;
        (progressBar.Color, progressBar.FillAmount, progressText.Text) = (color, share, text);
        sparkImage.SceneObject.SetActive(item != null);
        var picture = await (item?.ImageReference).LoadIfAny();
        // The component may also be destroyed during the wait.
        if (version == pictureVersion && this.Exists())
            sparkImage.Sprite = picture;
    }

    private static string Fraction(int current, int max) => string.Create(CultureInfo.InvariantCulture, $"{current}/{max}");
}
