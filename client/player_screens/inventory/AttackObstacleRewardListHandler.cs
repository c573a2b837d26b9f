/*
 * Turns each kind of run reward into a list row with a picture and a quantity.
 * CreateOrUpdateFromPool picks a Setup method by the reward's type; items, currencies and gear
 * sparks then go through Show with their own id and picture, while player experience uses a fixed
 * sprite.
 */
namespace Trailvex.Client.PlayerScreens;

/// <summary>Lists the rewards for clearing a map obstacle.</summary>
public class AttackObstacleRewardListHandler : EarnedRewardListHandler<AttackObstacleRewardListItem>
{
    /// <summary>
    /// Player experience has no id of its own to pass, so this constant takes its place.
    /// </summary>
    private const string ExpKey = "0";

    /// <summary>Null for a null or unsupported reward, which is logged as an error.</summary>
    public AttackObstacleRewardListItem? CreateOrUpdateFromPool(RunReward? reward) => reward switch
    {
        ItemRunReward item => SetupItem(item),
        CurrencyRunReward currency => SetupCurrency(currency),
        GearExpRunReward gearExp => SetupGear(gearExp),
        PlayerExpRunReward exp => SetupPlayerExp(exp),
        _ => LogUnsupported(reward),
    };

    public AttackObstacleRewardListItem SetupItem(ItemRunReward itemReward) => Show(itemReward, itemReward.ItemId, itemReward.Item?.ImageReference);

    public AttackObstacleRewardListItem SetupCurrency(CurrencyRunReward currencyReward) =>
        Show(currencyReward, currencyReward.CurrencyCode, currencyReward.Currency?.QuantityIconReference);

    public AttackObstacleRewardListItem SetupGear(GearExpRunReward gearExpReward) =>
        Show(gearExpReward, gearExpReward.GearId, gearExpReward.Gear?.SparksItem?.ImageReference);

    public AttackObstacleRewardListItem SetupPlayerExp(PlayerExpRunReward reward)
    {
        var row = CreateAndUpdateSharedState(reward, ExpKey)!;
        row.SetStandard(expSprite, reward.Quantity);
        return row;
    }

    private AttackObstacleRewardListItem Show(RunReward reward, string? id, SpriteAssetReference? picture)
    {
        var row = CreateAndUpdateSharedState(reward, id ?? "")!;
        // The row is filled at once with whatever picture is cached, possibly none, and the
        // callback below puts in the sprite once it has loaded. The quantity therefore never waits
        // for the picture.
        row.SetStandard(picture?.Cached, reward.Quantity);
        row.WhenLoaded(picture, sprite => row.quantityIcon.Sprite = sprite);
        return row;
    }
}
