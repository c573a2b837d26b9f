/*
 * Puts one reward on the page, with a separate method for gear sparks, currency, new gear and
 * experience. Each calls ShowParts first, which switches the optional parts for that kind, then
 * sets its sprites and ends with a sound. Where there is an amount, CountUp animates the total or
 * the sparks. The page is shown again for the next reward, so a new kind must also go through
 * ShowParts, or parts of the previous reward stay visible.
 */
using Trailvex.Client.Player;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

// What the page shows for each kind of reward.
public partial class QuestRewardPV
{
    private const float CountUpSeconds = 0.75f;

    internal Image Icon = null!;
    internal Image CurrencyIcon = null!;
    internal Image CurrencyIconSingle = null!;
    internal Label RewardName = null!;
    internal Label AmountEarned = null!;
    internal Label Unlocked = null!;
    internal Label TotalCurrency = null!;
    internal SceneObject CurrencyBox = null!;

    /// <summary>The gear's level, and the slider of its sparks with icon and text.</summary>
    internal GearProgressLine GearProgress = null!;

    internal Sprite playerExpIcon = null!;
    internal SoundEvent rewardSparks = null!;
    internal SoundEvent rewardCoins = null!;
    internal SoundEvent rewardXp = null!;
    internal Ease ease = Ease.OutCubic;

    /// <param name="item">Null for gear that the player doesn't own: it starts at level 1 without sparks.</param>
    public void SetViewForGearExp(Gear gear, InventoryItemInstance? item, int expEarned, Sprite? gearSparksImage)
    {
        ShowParts($"{gear.DisplayName} SPARKS", expEarned, isGear: true);
        Icon.Sprite = CurrencyIconSingle.Sprite = gearSparksImage;
        GearProgress.Show(item.GetGearLevelOrOne(), gear.GetNextGearLevel(item).ExperiencePoints, gearSparksImage);
        CountUp(PlayerController.GetCountOfSparksForGear(item), expEarned, sparks => GearProgress.SetSparks(sparks));
        WWiseHelper.PostEventWithoutCallback(rewardSparks);
    }

    /// <summary>
    /// The old total must not contain the earned amount yet, because CountUp adds it.
    /// </summary>
    public void SetViewForCurrency(VirtualCurrency currencyType, int earned, int oldTotal)
    {
        ShowParts(currencyType.DisplayNameMany, earned, isGear: false);
        (currencyType.IconReference!, currencyType.IconManyReference!).LoadAndThen((icon, iconMany) =>
        {
            // The sprites may arrive after the page is destroyed. Name, amount and count don't
            // wait for them.
            if (this.Exists())
                (Icon.Sprite, CurrencyIcon.Sprite, CurrencyIconSingle.Sprite) = (iconMany, icon, icon);
        });
        CountUp(oldTotal, earned, ShowTotal);
        WWiseHelper.PostEventWithoutCallback(rewardCoins);
    }

    public void SetViewForNewGear(Gear gear, Sprite? gearImage)
    {
        ShowParts(gear.DisplayName, earned: null, isGear: true);
        Icon.Sprite = gearImage;
        // New gear is at level 1, so the line gets the points of level 2 as its goal. The icon is
        // passed as null and assigned by the next statement once it has loaded; gear without a
        // sparks item or image keeps none.
        GearProgress.Show(1, gear.GetGearFromLevel(2).ExperiencePoints, null);
        gear.SparksItem?.ImageReference?.LoadAndAssignSprite(GearProgress.GearExpSliderIcon);
        WWiseHelper.PostEventWithoutCallback(gear.UnlockSFX);
    }

    public void SetViewForPlayerExp(int earned, int oldTotal)
    {
        ShowParts("XP", earned, isGear: false);
        Icon.Sprite = CurrencyIcon.Sprite = CurrencyIconSingle.Sprite = playerExpIcon;
        CountUp(oldTotal, earned, ShowTotal);
        WWiseHelper.PostEventWithoutCallback(rewardXp);
    }

    /// <param name="earned">Null for an unlock, which has no amount.</param>
    private void ShowParts(string? name, int? earned, bool isGear)
    {
        (RewardName.Text, AmountEarned.Text) = (name ?? "", $"{earned}");
        // Only null means an unlock. An earned amount of 0 still shows as "0" with its icon, and
        // "It's yours" stays hidden.
        AmountEarned.SceneObject.SetActive(earned != null);
        CurrencyIconSingle.SceneObject.SetActive(earned != null);
        Unlocked.SceneObject.SetActive(earned == null);
        GearProgress.SceneObject.SetActive(isGear);
        // The gear line and the total box exclude each other: sparks count up in the line,
        // currency and experience in the box.
        CurrencyBox.SetActive(!isGear);
    }

    private void ShowTotal(int total) => TotalCurrency.Text = $"{total}";

    /// <summary>
    /// Runs from the old value to the old value plus the earned amount: 40 and 25 end at 65 after
    /// 0.75 seconds. The local value is the tween's state, and each step stores it and passes it to
    /// the callback.
    /// </summary>
    private void CountUp(int from, int earned, Action<int> show)
    {
        var value = from;
        RegisterDynamicShowTween(Tween.To(() => value, now => show(value = now), from + earned, CountUpSeconds).SetEase(ease));
    }
}
