using Trailvex.Client.Player;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

/// <summary>A run reward's row: its picture, its total and, where one applies, a progress bar.</summary>
public partial class RunRewardListItem : EarnedRewardListItem
{
    private const float GrowSeconds = 0.65f;

    internal Image icon = null!;
    internal Label rewardName = null!;
    internal Slider expBar = null!;

    /// <summary>The bar's label: a level, or a recipe's progress such as "3/10".</summary>
    internal Label gearLevel = null!;
    internal Image levelUpArrow = null!;

    /// <summary>Hidden in the first row.</summary>
    internal SceneObject divider = null!;

    public override void OnPoolableSpawned()
    {
        base.OnPoolableSpawned();
        icon.Sprite = null;
        ToggleLevelDisplay(false);
    }

    public void SetStandard(Sprite? icon, Sprite? quantityIcon, int amountEarned)
    {
        Add(amountEarned);
        SetPictures(icon, quantityIcon);
        divider.SetActive(Index > 0);
    }

    public void ToggleLevelDisplay(bool state)
    {
        expBar.SceneObject.SetActive(state);
        gearLevel.SceneObject.SetActive(state);
        levelUpArrow.SceneObject.SetActive(state);
    }

    /// <param name="gearItemInstance">Null for gear that the player doesn't own.</param>
    public void SetGearLevels(Gear gear, InventoryItemInstance? gearItemInstance)
    {
        var needed = gear.GetNextGearLevel(gearItemInstance).ExperiencePoints;
        var sparks = WithoutEarned(PlayerController.GetCountOfSparksForGear(gear));
        gearLevel.Text = $"Lv.{gearItemInstance.GetGearLevelOrOne()}";
        ShowArrow(sparks + totalAmountEarned >= needed && !gear.IsMaxLevel(gearItemInstance));
        Grow(sparks, needed);
    }

    public void SetPlayerLevel(int level, int exp)
    {
        var needed = level < 1 ? 0 : PlayerController.Instance.GetExperienceToNextLevel(level);
        exp = WithoutEarned(exp);
        gearLevel.Text = $"Lv.{level}";
        ShowArrow(level >= 1 && exp + totalAmountEarned >= needed && level < PlayerController.Instance.GetMaxPlayerLevel());
        Grow(exp, needed);
    }

    /// <param name="supply">The quantity owned.</param>
    /// <param name="max">The quantity that the recipe requires.</param>
    public void SetItemRecipeProgress(int supply, int max)
    {
        supply = WithoutEarned(supply);
        ShowArrow(false);
        gearLevel.Text = $"{supply + totalAmountEarned}/{max}";
        Grow(supply, max);
    }

    /// <summary>Sets both pictures. The quantity icon is hidden when it is the same as the main icon.</summary>
    internal void SetPictures(Sprite? icon, Sprite? quantityIcon)
    {
        (this.icon.Sprite, this.quantityIcon.Sprite) = (icon, quantityIcon);
        this.quantityIcon.SceneObject.SetActive(icon != quantityIcon);
    }

    /// <summary>What the player had before the row's rewards. Negative when some of them have been spent.</summary>
    private int WithoutEarned(int total) => ListHandler is RunRewardListHandler { AreGranted: true } ? total - totalAmountEarned : total;

    private void ShowArrow(bool isShown) => levelUpArrow.SceneObject.SetActive(isShown);

    private void Grow(float from, float needed)
    {
        if (needed <= 0)
            from = needed = 1; // at the maximum level, show a full bar
        Tween.Kill(expBar);
        expBar.Max = needed;
        expBar.Value = from;
        expBar.TweenValue(from + totalAmountEarned, GrowSeconds);
    }
}
