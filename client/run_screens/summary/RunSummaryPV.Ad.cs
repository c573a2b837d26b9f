/*
 * Offers a rewarded ad for bonus coins on the run summary. PrepareAdButton picks the ad unit for
 * the mission's level and hides the button if the unit or its currency is unusable; otherwise
 * LoadAd loads the ad and then shows the button. OnShowAdButton plays the ad and displays the
 * reward. The three share bonusCoinsAdUnit, which also tells a late load whether its unit is still
 * wanted.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Missions;
using Trailvex.Client.Services;
using Trailvex.Client.Store;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

// The rewarded ad that pays bonus coins.
public partial class RunSummaryPV
{
    internal Label adButtonLabel = null!;
    internal Button adButton = null!;

    /// <summary>A mission uses the unit with the lowest level at or above its required player level.</summary>
    internal (int Level, AdUnit Unit)[] adUnits = [];

    private AdUnit? bonusCoinsAdUnit;

    public async FrameTask OnShowAdButton()
    {
        // When the ad is not shown successfully nothing changes, so the button stays usable for
        // another try.
        if (bonusCoinsAdUnit is not { } unit || !await unit.TryShow())
            return;
        ClientAnalyticsController.Instance.RewardedAdBonusRunRewards();
        adButtonLabel.Text = "Reward Claimed!";
        // Disabled before the rewards are displayed, so that a tap during that wait cannot start
        // another ad.
        adButton.Interactable = false;
        await RewardsController.Instance.DisplayRewards(new AdRewardResponse(unit.lastRewardResult!.RewardResults!));
    }

    private void HideAdButton() => adButton.SceneObject.SetActive(false);

    private void PrepareAdButton(uint requiredPlayerLevel)
    {
        const string caller = nameof(SetRunDetails);
        // With units for levels 5, 10 and 20, a mission that requires level 7 or 10 gets the unit
        // for 10. One that requires 25 finds no entry; the default tuple then has a null unit,
        // which the next check catches.
        bonusCoinsAdUnit = adUnits.OrderBy(entry => entry.Level).FirstOrDefault(entry => entry.Level >= requiredPlayerLevel).Unit;
        if (bonusCoinsAdUnit is not { } unit)
            DisableAd($"{caller}: No bonus coins ad unit was found. Cannot display ad button.");
        else if (!unit.isInitialized)
            DisableAd($"{caller}: Ad unit {unit.Name} is not initialized. Cannot display ad button.");
        else if (GameDataController.Instance.Get<VirtualCurrency>(unit.details!.RewardAssetUrl) is not { } currency)
            DisableAd(
                $"{caller}: No virtual currency found for id '{unit.details.RewardAssetUrl}' from the ad unit ad-placement details for ad unit {unit.Name}.");
        else
            LoadAd(unit, currency).Forget();

        void DisableAd(string why)
        {
            log.Warn(why);
            adButton.Interactable = false;
            HideAdButton();
        }
    }

    private async FrameTask LoadAd(AdUnit unit, VirtualCurrency currency)
    {
        var loaded = await unit.TryLoad();
        // During the wait the view may have been destroyed, or another mission may have chosen a
        // different unit; this result must not touch the button then.
        if (!this.Exists() || unit != bonusCoinsAdUnit)
            return;
        if (!loaded)
        {
            log.Error($"Failed to load ad unit {unit.details!.PlacementName}");
            return;
        }

        var offer = $"Watch for +{unit.details!.RewardDescription}";
        adButtonLabel.Text = offer;
        // The text is shown at once without the currency's icon. The icon tag is added only
        // together with the sprites it refers to, and only if the label still exists by then.
        currency.SpriteAssetReference?.LoadAndThen(sprites =>
        {
            if (adButtonLabel.Exists())
                (adButtonLabel.Sprites, adButtonLabel.Text) = (sprites, offer + "<sprite=0>");
        });
        // Shown only after a successful load, so the offer does not appear before there is an ad
        // to play.
        adButton.SceneObject.SetActive(true);
        adButton.Interactable = true;
        log.Debug($"{nameof(SetRunDetails)}: Successfully prepared adButton for rewarded ad for end of run.");
    }
}
