/*
 * Turns the rewards of a treasure into rows, choosing the setup method by the reward's runtime
 * type. The setup methods get their row from CreateAndUpdateSharedState, which checks the template
 * before the base class supplies one, and then fill it through SetStandard. Pictures may arrive
 * later through WhenLoaded, so a row can be returned before its picture is there. A null row is
 * passed on as null, and callers must expect it.
 */
namespace Trailvex.Client.PlayerScreens;

/// <summary>Lists the rewards of a map treasure that is still out of reach.</summary>
public class TreasureTooFarRewardListHandler : EarnedRewardListHandler<TreasureTooFarRewardListItem>
{
    /// <summary>Null for a null or unsupported reward, which is logged as an error.</summary>
    /// <param name="index">The reward's zero-based position in the treasure.</param>
    public TreasureTooFarRewardListItem? CreateOrUpdateFromPool(RunReward? reward, int index, int count)
    {
        var isFirst = index == 0;
        log.Debug($"{nameof(CreateOrUpdateFromPool)}: index {index} count {count} isFirstItem {isFirst}");
        // Null matches none of the type patterns, so it ends in the last arm together with unknown
        // types.
        return reward switch
        {
            ItemRunReward item => SetupItem(item, isFirst),
            CurrencyRunReward currency => SetupCurrency(currency, isFirst),
            GearExpRunReward gearExp => SetupGear(gearExp, isFirst),
            PlayerExpRunReward exp => SetupPlayerExp(exp, isFirst),
            _ => LogUnsupported(reward),
        };
    }

    /// <summary>Each item reward has a row of its own.</summary>
    public TreasureTooFarRewardListItem? SetupItem(ItemRunReward itemReward, bool isFirst)
    {
        Trace(nameof(SetupItem), itemReward, isFirst);
        return Show(itemReward, itemReward.Id, itemReward.Item?.ImageReference, isFirst);
    }

    /// <summary>The amount is set only once the icon has loaded.</summary>
    public TreasureTooFarRewardListItem? SetupCurrency(CurrencyRunReward currencyReward, bool isFirst)
    {
        Trace(nameof(SetupCurrency), currencyReward, isFirst);
        var row = CreateAndUpdateSharedState(currencyReward, currencyReward.CurrencyCode ?? "");
        // SetStandard runs inside the callback because it sets picture and amount together; until
        // then the returned row has neither from this reward.
        row?.WhenLoaded(currencyReward.Currency?.QuantityIconReference, sprite => row.SetStandard(sprite, currencyReward.Quantity, isFirst));
        return row;
    }

    /// <summary>
    /// The row is identified by the gear's id, but its picture is that of the gear's sparks item.
    /// </summary>
    public TreasureTooFarRewardListItem? SetupGear(GearExpRunReward gearExpReward, bool isFirst)
    {
        Trace(nameof(SetupGear), gearExpReward, isFirst);
        return Show(gearExpReward, gearExpReward.GearId, gearExpReward.Gear?.SparksItem?.ImageReference, isFirst);
    }

    /// <summary>
    /// The reward carries no picture, so the inherited expSprite is used and nothing has to be
    /// loaded.
    /// </summary>
    public TreasureTooFarRewardListItem? SetupPlayerExp(PlayerExpRunReward reward, bool isFirst)
    {
        Trace(nameof(SetupPlayerExp), reward, isFirst);
        var row = CreateAndUpdateSharedState(reward, reward.Id ?? "");
        row?.SetStandard(expSprite, reward.Quantity, isFirst);
        return row;
    }

    public override TreasureTooFarRewardListItem? CreateAndUpdateSharedState(RunReward reward, string id)
    {
        log.Debug($"{nameof(CreateAndUpdateSharedState)}: reward: {reward.TypeName}, id: {reward.Id}");
        // With any other template the base method is not called; the error is logged and null
        // returned, which is why the callers use "row?.".
        if (template is TreasureTooFarRewardListItem)
            return base.CreateAndUpdateSharedState(reward, id);
        log.Error("Couldn't create item");
        return null;
    }

    private void Trace(string step, RunReward reward, bool isFirst) => log.Debug($"{step}: reward: {reward.TypeName}, isFirst: {isFirst}");

    private TreasureTooFarRewardListItem? Show(RunReward reward, string? id, SpriteAssetReference? picture, bool isFirst)
    {
        var row = CreateAndUpdateSharedState(reward, id ?? "");
        // SetStandard is called once, with the cached sprite or null, because it also adds the
        // quantity. The callback then replaces only the sprite, so the amount is not counted
        // twice.
        row?.SetStandard(picture?.Cached, reward.Quantity, isFirst);
        row?.WhenLoaded(picture, sprite => row.quantityIcon.Sprite = sprite);
        return row;
    }
}
