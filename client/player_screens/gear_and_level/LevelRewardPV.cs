/*
 * Draws one page of the level-up rewards: a currency amount, sparks for a gear, a new gear or an
 * unlocked mission. The controller calls one SetViewFor method per page; it picks the visible
 * parts with Arrange, fills them and plays a sound, and running totals are animated through
 * CountUp. Presses of Next go the other way, to the controller that Start looks up.
 */
using Trailvex.Client.Player;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

public partial class LevelRewardPV : TweenedPanelView
{
    private const float CountSeconds = 0.75f;

    internal Image Icon = null!;
    internal Label RewardName = null!;
    internal Label AmountEarned = null!;
    internal Image CurrencyIconSingle = null!;
    internal SceneObject CurrencyContainer = null!;
    internal Image CurrencyIcon = null!;
    internal Label TotalCurrency = null!;
    internal Slider GearExpSlider = null!;
    internal Image GearExpSliderIcon = null!;
    internal Label GearExpProgress = null!;
    internal Label GearLevel = null!;
    internal Label Unlocked = null!;
    internal Label MissionName = null!;
    internal Sprite missionUnlockSprite = null!;
    internal SoundEvent rewardSparks = null!;
    internal SoundEvent rewardCoins = null!;
    internal SoundEvent rewardMissionUnlock = null!;
    internal Ease ease = Ease.OutCubic;

    /// <summary>This screen's own panel type.</summary>
    internal PanelTypeAssetReference questRewardPanel = null!;
    internal PanelTypeAssetReference toMainPanel = null!;

    /// <summary>The gear's level and its sparks progress bar.</summary>
    internal SceneObject gearSection = null!;
    internal SceneObject amountSection = null!;

    /// <summary>
    /// Null until the lookup begun in Start completes; a press of Next before then does nothing.
    /// </summary>
    private LevelRewardPVC? levelRewardPVC;

    public void OnNextReward() => levelRewardPVC?.NextRewardOrDone();

    public void SetViewForCurrency(VirtualCurrency currencyType, int earned, int oldTotal, Sprite icon, Sprite iconMany)
    {
        Arrange(CurrencyContainer, amountSection);
        (RewardName.Text, Icon.Sprite, CurrencyIconSingle.Sprite, CurrencyIcon.Sprite) = (currencyType.DisplayNameMany ?? "", iconMany, icon, icon);
        AmountEarned.Text = $"{earned}";
        // With 100 owned and 25 earned, the label runs from 100 to 125, so oldTotal must not
        // include the reward yet.
        CountUp(oldTotal, earned, value => TotalCurrency.Text = $"{value:0}");
        WWiseHelper.PostEventWithoutCallback(rewardCoins);
    }

    /// <param name="item">Null for gear that the player doesn't own.</param>
    public void SetViewForGearExp(Gear gear, InventoryItemInstance? item, int expEarned, Sprite sparkIcon)
    {
        Arrange(gearSection, amountSection);
        (RewardName.Text, Icon.Sprite, CurrencyIconSingle.Sprite, GearExpSliderIcon.Sprite) = ($"{gear.DisplayName} SPARKS", sparkIcon, sparkIcon, sparkIcon);
        (AmountEarned.Text, GearLevel.Text) = ($"{expEarned}", $"Lv.{item.GetGearLevelOrOne()}");
        var needed = gear.GetNextGearLevel(item).ExperiencePoints;
        // Set before the count starts, because the tween writes Value against this maximum. With 8
        // sparks held, 5 earned and 20 needed, the text runs from 8/20 to 13/20.
        GearExpSlider.Max = needed;
        CountUp(PlayerController.GetCountOfSparksForGear(item), expEarned, value =>
        {
            GearExpSlider.Value = value;
            GearExpProgress.Text = $"{value:0}/{needed}";
        });
        WWiseHelper.PostEventWithoutCallback(rewardSparks);
    }

    public void SetViewForNewGear(Gear gear, Sprite gearImage)
    {
        Arrange(gearSection, Unlocked.SceneObject);
        // New gear starts at level 1, so the target is the experience of level 2, and the bar
        // rests at zero without a tween.
        var needed = gear.GetGearFromLevel(2).ExperiencePoints;
        (RewardName.Text, Icon.Sprite, GearLevel.Text, GearExpProgress.Text) = (gear.DisplayName ?? "", gearImage, "Lv.1", $"0/{needed}");
        (GearExpSlider.Max, GearExpSlider.Value) = (needed, 0);
        WWiseHelper.PostEventWithoutCallback(gear.UnlockSFX);
    }

    public void SetViewForMissionUnlock(MissionArea mission)
    {
        Arrange(MissionName.SceneObject, amountSection);
        (RewardName.Text, MissionName.Text, AmountEarned.Text) = ("Mission Unlocked", mission.Title, "+1");
        Icon.Sprite = CurrencyIconSingle.Sprite = CurrencyIcon.Sprite = missionUnlockSprite;
        WWiseHelper.PostEventWithoutCallback(rewardMissionUnlock);
    }

    protected override void Start() => FindController().Forget();

    private async FrameTask FindController() => levelRewardPVC = await PVCHelper.Instance.GetMainPVC<LevelRewardPVC>(questRewardPanel);

    /// <summary>Shows these parts of the page and no others.</summary>
    private void Arrange(params SceneObject[] shown)
    {
        // Lists the optional parts; the title, the big icon and the Next button are not among them
        // and so stay as they are. A new optional part must be added here, or it would linger from
        // the previous page.
        foreach (var part in (SceneObject[])[CurrencyContainer, gearSection, amountSection, Unlocked.SceneObject, MissionName.SceneObject])
            part.SetActive(shown.Contains(part));
    }

    private void CountUp(float from, int earned, Action<float> show)
    {
        // The tween reads this local as its current value, so each step stores the number before
        // showing it.
        var value = from;
        RegisterDynamicShowTween(Tween.To(() => value, now => show(value = now), from + earned, CountSeconds).SetEase(ease));
    }
}
