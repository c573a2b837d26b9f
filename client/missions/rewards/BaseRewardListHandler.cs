/*
 * Turns rewards into cards, one pooled BaseRewardListItem for each supported reward. The public
 * overloads pick the amount text and pictures by the kind of reward, and Row takes a card from the
 * pool and resets it through Show. Pictures are set after that, at once for sprites already held
 * here and on load for the others.
 */
using Trailvex.Client.Host;
using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

/// <summary>Lists rewards that are still to be earned.</summary>
public class BaseRewardListHandler : ListHandler
{
    private static readonly ILog log = LogManager.GetLogger(nameof(BaseRewardListHandler));

    internal Sprite playerExpSprite = null!;
    internal Sprite missionUnlockSprite = null!;

    /// <summary>A reward of an unsupported kind gets no row.</summary>
    public void CreateOrUpdateFromPool(BaseReward baseReward)
    {
        var quantity = baseReward.Quantity.AsIntOrZero();
        switch (baseReward)
        {
            // Gear without a value fails this pattern and ends in the default case, with an error
            // logged and no row. The currency case below does the same.
            case GearExpReward { Gear: GearValue { TheValue: { } gear } }:
                LogKind(baseReward, quantity);
                var sparks = Row($"+{quantity}", gear.Role);
                // The sparks picture serves twice, as the large picture and as the small icon
                // beside the amount.
                sparks.WhenLoaded(gear.SparksItem?.ImageReference, sprite => sparks.ShowPictures(sprite, sprite));
                break;
            case VirtualCurrencyReward { Currency: VirtualCurrencyValue { TheValue: { } currency } }:
                LogKind(baseReward, quantity);
                var row = Row($"+{quantity}");
                // The picture of many goes large and the single one beside the amount, in the
                // order of ShowPictures' parameters.
                row.WhenLoaded(currency.IconManyReference, currency.IconReference, row.ShowPictures);
                break;
            case ItemReward itemReward:
                ShowItem(ItemOf(itemReward), quantity);
                break;
            case PlayerExpReward:
                log.Info($"<color=#FFFF00>[EXP]</color> Reward is Type: {baseReward.GetType().Name}. Quantity {quantity}");
                Row($"+{quantity}").ShowPictures(playerExpSprite, playerExpSprite);
                break;
            default:
                log.Error($"Reward Type: {baseReward.GetType().Name} is not supported and will not be displayed.");
                break;
        }
    }

    /// <summary>Adds one row for all these missions.</summary>
    public void CreateOrUpdateFromPool(List<MissionArea> missions) => Row($"+{missions.Count}", isUnread: true).ShowPictures(missionUnlockSprite, null);

    /// <summary>
    /// Unlike gear or currency without a value, an item reward without a usable item throws. It
    /// does so before ShowItem takes a row, so no empty card is left.
    /// </summary>
    private static BaseItem ItemOf(ItemReward reward) => reward.Item is ItemValue { TheValue: { } item } ? item
        : throw new UnhandledGameStateException(
            $"ItemReward has a reward item of type {reward.Item?.GetType().Name}, but it is not a reward that has a display setup!");

    private static void LogKind(BaseReward reward, int quantity) => log.Info($"Reward is Type: {reward.GetType().Name}. Quantity {quantity}");

    private void ShowItem(BaseItem item, int quantity)
    {
        // Null for an item that isn't gear. Such an item shows its amount, such as "+3", and no
        // role; gear shows "UNLOCKED!" whatever its quantity.
        var gear = item as Gear;
        log.Info($"Reward is {(gear == null ? "BaseItem" : "Item")} Type: {item.GetType().Name}.");
        Row(gear == null ? $"+{quantity}" : "UNLOCKED!", gear?.Role).ShowPicture(item.ImageReference);
    }

    /// <summary>
    /// Show clears the card's pictures, so callers must set theirs on the row that this returns,
    /// not before.
    /// </summary>
    private BaseRewardListItem Row(string quantity, Role? role = null, bool isUnread = false)
    {
        var row = (BaseRewardListItem)CreateOrUpdateFromPool();
        row.Show(quantity, role, isUnread);
        return row;
    }
}
