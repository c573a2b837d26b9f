using Trailvex.Client.Missions;
using Trailvex.Client.PlayerScreens;

namespace Trailvex.Client.Events;

/// <summary>Base of the rows of score and rank rewards: shows the first reward of an entry, and claims the entry.</summary>
public abstract class EventRewardListItem : RewardListItem
{
    internal Image xpOrCurrencyIcon = null!;
    internal Image itemIcon = null!;
    internal Label xpOrCurrencyAmountText = null!;
    internal Label itemAmountText = null!;
    internal SceneObject xpOrCurrencyInfo = null!;
    internal SceneObject itemInfo = null!;

    protected GameEventDetail eventDetail = null!;
    protected string eventContextId = "";
    protected string rewardEntryId = "";

    /// <summary>The entry whose claim is under way. A rebuild of the list meanwhile gives the row the same entry again.</summary>
    private (string, string)? pendingClaim;

    protected bool IsBeingClaimed => pendingClaim == (eventContextId, rewardEntryId);

    /// <summary>Called when the backend has confirmed the claim of the row's entry.</summary>
    protected abstract void MarkClaimed();

    /// <summary>Called when a claim of the row's entry starts, gets its response, or ends.</summary>
    protected abstract void OnClaimStateChanged();

    /// <summary>Completes when the player has seen the reward pages and the inventory is refreshed, or when the claim has failed.</summary>
    protected async FrameTask Claim()
    {
        var claimedEvent = eventDetail;
        pendingClaim = (eventContextId, rewardEntryId);
        OnClaimStateChanged();
        var response = await EventsController.Instance.ClaimGameEventRewards(eventContextId, rewardEntryId);
        if (response != null && IsBeingClaimed)
            MarkClaimed();
        pendingClaim = null;
        OnClaimStateChanged();
        if (response == null)
            return;

        await RewardsController.Instance.DisplayRewards(response);
        EventBadge.Refresh(claimedEvent);
    }

    /// <summary>Ends when the icon has been loaded. An icon that arrives after the row was despawned is dropped.</summary>
    /// <param name="waitsForCurrencyIcon">Otherwise a currency's icon is loaded without waiting.</param>
    protected async FrameTask ShowFirstReward(BaseRunRewardsResponse rewards, bool waitsForCurrencyIcon)
    {
        xpOrCurrencyInfo.SetActive(false);
        itemInfo.SetActive(false);
        switch (rewards)
        {
            case { CurrencyRewards: [var currency, ..] }:
                ShowAmount(currency.Quantity);
                var loading = ShowIcon(xpOrCurrencyIcon, currency.Currency?.IconReference);
                if (waitsForCurrencyIcon)
                    await loading;
                else
                    loading.Forget();
                break;
            case { GearExpRewards: [var gearExp, ..] }:
                ShowAmount(gearExp.Quantity);
                await ShowIcon(xpOrCurrencyIcon, gearExp.Gear?.SparksItem?.ImageReference);
                break;
            case { PlayerExpRewards: [var playerExp, ..] }:
                ShowAmount(playerExp.Quantity);
                xpOrCurrencyIcon.Sprite = EventsController.Instance.xpIcon;
                break;
            case { ItemRewards: [var item, ..] }:
                itemInfo.SetActive(true);
                itemAmountText.Text = $"x{item.Quantity}";
                await ShowIcon(itemIcon, item.Item?.ImageReference);
                break;
        }
    }

    /// <summary>Icon and amount; only one of its two parts is active at a time.</summary>
    private protected Element RewardDisplay(float iconSize, TextStyle style)
    {
        var (amount, item) = (Info(out xpOrCurrencyIcon, out xpOrCurrencyAmountText), Info(out itemIcon, out itemAmountText));
        (xpOrCurrencyInfo, itemInfo) = (amount.Object, item.Object);
        return Ui.Row(amount, item).AlignTo(Align.Left);

        Element Info(out Image icon, out Label text) =>
            Ui.Row(Ui.Image().As(out icon).Size(iconSize, iconSize), Ui.Text("", style).As(out text)).AlignTo(Align.Left).Gap(iconSize / 4);
    }

    private void ShowAmount(int quantity)
    {
        xpOrCurrencyInfo.SetActive(true);
        xpOrCurrencyAmountText.Text = $"{quantity}";
    }

    private async FrameTask ShowIcon(Image image, SpriteAssetReference? icon)
    {
        image.Sprite = null;
        WhenLoaded(icon, sprite => image.Sprite = sprite);
        if (icon != null)
            await icon.LoadCached();
    }
}
