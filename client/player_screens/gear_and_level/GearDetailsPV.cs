/*
 * Shows one piece of gear with its level, health, spark progress, stats, skills and upgrade cost,
 * and starts its upgrade. SetShowcasedGearAsync remembers the gear and its instance for later
 * taps, fills the texts at once and adds the pictures when they have loaded. An upgrade goes
 * through the controller, which sends the request and renews its ItemContext; the view then shows
 * the gear again from that new instance.
 */
using System.Globalization;
using Trailvex.Client.Player;
using Trailvex.Client.Services;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

public partial class GearDetailsPV : PanelViewSelfController<GearDetailsPVC>
{
    /// <summary>
    /// Shared with the controller's RefreshSparksText, so that both ways of refreshing the bar
    /// write the same text.
    /// </summary>
    internal const string MaxText = "MAX!";

    internal Label Coins = null!;
    internal Label Sparks = null!;
    internal Image HeaderSparkImage = null!;
    internal Image SparkImage = null!;
    internal Image UpgradeCurrencyIcon = null!;
    /// <summary>
    /// Hides an inherited member called Name; code that holds the view as its base type gets that
    /// one instead.
    /// </summary>
    internal new Label Name = null!;
    internal Label Playstyle = null!;
    internal Image Image = null!;
    internal Image TypeImage = null!;
    internal Label Level = null!;
    internal SceneObject NextLevelArrow = null!;
    internal Label NextLevel = null!;
    internal Label HP = null!;
    internal SceneObject NextHPArrow = null!;
    internal Label NextHP = null!;
    internal Image Progress = null!;
    internal Label ProgressText = null!;
    internal Label MaxLevelReached = null!;
    internal Color MaxedColor = Palette.Mint;
    internal Color ProgressColor = Palette.Sun;
    internal Color CantAffordColor = Palette.BerrySoft;
    internal SkillListHandler SkillList = null!;
    internal GearStatListHandler StatList = null!;
    internal Label Info = null!;
    internal Button Upgrade = null!;
    internal UpgradeButtonDecoration UpgradeDecoration = null!;
    internal Button Back = null!;
    internal SceneObject UpgradeFooter = null!;
    internal Label UpgradeCoinCost = null!;
    internal Label UpgradeCurrencyCost = null!;

    /// <summary>Says how to get gear that the player doesn't own.</summary>
    internal SceneObject source = null!;
    internal Label sourceText = null!;

    /// <summary>The sprite of the bar's fill below the maximum level; null for a flat colour.</summary>
    internal Sprite? ProgressGradient;

    /// <summary>Display name of the collectible gear whose description counts defeated enemies.</summary>
    internal string enemyCounterGearName = "Tide Bell";

    /// <summary>
    /// Null until the first gear is shown. The instance below also stays null for gear without an
    /// inventory item.
    /// </summary>
    private Gear? showcasedGear;
    private InventoryItemInstance? showcasedGearInstance;

    /// <summary>Incremented for each gear shown, so that a stale picture load is dropped.</summary>
    private int pictureVersion;

    public void SetShowcasedGear(Gear gear, InventoryItemInstance? itemInstance) => SetShowcasedGearAsync(gear, itemInstance).Forget();

    public async FrameTask SetShowcasedGearAsync(Gear gear, InventoryItemInstance? itemInstance)
    {
        // If gear A loads as version 1 and gear B is then shown, the counter is 2, so A's load
        // compares 1 with 2 and drops its pictures.
        var version = ++pictureVersion;
        (showcasedGear, showcasedGearInstance) = (gear, itemInstance);
        var role = gear.Role;
        (Name.Text, Playstyle.Text, TypeImage.Sprite) = (gear.DisplayName ?? "", role?.PlayStyle ?? "", role?.ColoredIcon);
        // Everything up to the first await runs at once, so the texts don't wait for pictures.
        ShowLevel(gear, itemInstance);
        UpgradeButton(gear, itemInstance, gear.GetNextGearLevel(itemInstance));
        Info.Text = gear.NarrativeDescription + DescribeDefeatedEnemies(gear, itemInstance);
        SkillList.ShowSkills(gear, itemInstance, showUpgrade: !gear.IsMaxLevel(itemInstance));
        StatList.ShowStats(gear);

        // The parentheses end the null-conditional chain: without them a missing SparksItem would
        // skip LoadIfAny and leave await with null, which throws.
        var sparks = await (gear.SparksItem?.ImageReference).LoadIfAny();
        var picture = await gear.GetInstanceSprite(itemInstance);
        // The view may have been destroyed during the loads. The pictures are set together, so
        // those of two gears don't mix.
        if (version == pictureVersion && this.Exists())
            (HeaderSparkImage.Sprite, SparkImage.Sprite, UpgradeCurrencyIcon.Sprite, Image.Sprite) = (sparks, sparks, sparks, picture);
    }

    public void SetProgressBarValue(float curr, float max)
    {
        // With 30 sparks of 120 the fill is 0.25 and the text "30/120". Both callers deal with the
        // maximum level themselves and don't come here for it.
        Progress.FillAmount = curr / max;
        ProgressText.Text = $"{curr}/{max}";
    }

    /// <summary>Shows the next level's cost and enables the upgrade button if it is affordable, and how to get gear that is missing.</summary>
    public void UpgradeButton(Gear gear, InventoryItemInstance? itemInstance, GearLevel nextLevel)
    {
        var isMaxLevel = gear.IsMaxLevel(itemInstance);
        // Default gear counts as available even without an inventory instance.
        var isLocked = itemInstance == null && !gear.IsDefault;
        UpgradeFooter.SetActive(!isMaxLevel);
        source.SetActive(isLocked);
        sourceText.Text = isLocked ? GearSource.Describe(gear) : "";
        if (isMaxLevel)
            return;

        // Checked separately so that each cost gets its own colour, while the button needs both.
        // With enough coins but too few sparks, only the spark cost turns to CantAffordColor and
        // the button is off.
        var (withXp, withCurrency) = (gear.IsUpgradableWithExp(itemInstance), gear.IsUpgradableWithCurrency(itemInstance));
        var isAffordable = CanAffordUpgrade(withXp, withCurrency);
        // The currency flag comes before the experience flag here, the reverse of
        // CanAffordUpgrade. Both are bools, so the compiler won't notice a swap.
        ClientAnalyticsController.Instance.OpenGearDetailsPanel(gear, itemInstance, isAffordable, withCurrency, withXp);
        Upgrade.Interactable = isAffordable;
        UpgradeDecoration.Show(isAffordable);
        ShowCost(UpgradeCoinCost, nextLevel.Cost, withCurrency);
        ShowCost(UpgradeCurrencyCost, nextLevel.ExperiencePoints, withXp);
    }

    public bool CanAffordUpgrade(bool withXp, bool withCurrency) => withXp && withCurrency;

    public void OnUpgrade() => UpgradeAsync().Forget();

    public void OnClose()
    {
        controller.Complete = true;
        PVCHelper.Instance.PopMain(controller).Forget();
    }

    public void OnClickShare() => GearSharing.ShareGear(showcasedGearInstance.GetGearLevelOrOne(), Name.Text);

    /// <summary>Disables the upgrade and back buttons while the request is pending.</summary>
    private async FrameTask UpgradeAsync()
    {
        // Prevents a second request, and leaving through the back button, while the first is
        // pending.
        Upgrade.Interactable = Back.Interactable = false;
        try
        {
            // Must finish before the next line, because it replaces controller.ItemContext;
            // showcasedGearInstance still holds the instance from before the upgrade.
            await controller.PreformUpgrade(ProgressText);
            await SetShowcasedGearAsync(showcasedGear!, controller.ItemContext);
        }
        finally
        {
            // Runs on failure too, so the player can still leave. Upgrade isn't enabled here
            // because its state depends on the new cost, which UpgradeButton checks.
            Back.Interactable = true;
        }
    }

    private void ShowLevel(Gear gear, InventoryItemInstance? itemInstance)
    {
        var (level, next) = (gear.GetGearLevel(itemInstance), gear.GetNextGearLevel(itemInstance));
        var isMaxLevel = gear.IsMaxLevel(itemInstance);
        HP.Text = Number(level.Health);
        Level.Text = $"Lv.{Number(itemInstance.GetGearLevelOrOne())}";
        foreach (var part in (SceneObject[])[NextLevelArrow, NextLevel.SceneObject, NextHPArrow, NextHP.SceneObject])
            part.SetActive(!isMaxLevel);
        MaxLevelReached.SceneObject.SetActive(isMaxLevel);
        (Progress.Sprite, Progress.Color) = isMaxLevel ? (null, MaxedColor) : (ProgressGradient, ProgressColor);
        if (isMaxLevel)
        {
            (Progress.FillAmount, ProgressText.Text) = (1, MaxText);
            return;
        }

        // Gear without an instance has no sparks to count and shows 0. The target is the same
        // ExperiencePoints value that the footer shows as the spark cost.
        SetProgressBarValue(itemInstance == null ? 0 : PlayerController.GetCountOfSparksForGear(itemInstance), next.ExperiencePoints);
        (NextLevel.Text, NextHP.Text) = (Number(next.Level), Number(next.Health));
    }

    /// <summary>
    /// A Skill1Effect of 12 adds "You defeated 12 enemies"; 0, missing details or any other gear
    /// adds nothing.
    /// </summary>
    private string DescribeDefeatedEnemies(Gear gear, InventoryItemInstance? itemInstance) =>
        gear.IsNft && string.Equals(gear.DisplayName, enemyCounterGearName, StringComparison.OrdinalIgnoreCase)
            && itemInstance.GetGearNftDetails() is { Skill1Effect: not 0 } details
            ? $"\n<style=\"Damage\">You defeated {details.Skill1Effect} enemies since collecting this Gear.</style>"
            : "";

    private void ShowCost(Label label, int cost, bool isAffordable) =>
        (label.Text, label.Color) = (cost.TryFormatAsVeryLargeNumber(), isAffordable ? Color.White : CantAffordColor);

    private static string Number(int number) => number.ToString(CultureInfo.InvariantCulture);
}
