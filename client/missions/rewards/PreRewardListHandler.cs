/*
 * Turns each reward record into one pooled row and picks the row's form by the record's runtime
 * type. Gear experience, currency and player experience become an amount with an icon, while item
 * rewards become a picture. Layout has to run first, because it sets the row template and the
 * experience sprite that the switch relies on.
 */
using Trailvex.Client.Host;
using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

/// <summary>Lists the backend's reward records as compact rows.</summary>
public class PreRewardListHandler : ListHandler, ILayout<PreRewardListHandler>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PreRewardListHandler));

    /// <summary>
    /// Loaded in Layout, so experience rows get their icon at once through the Sprite overload of
    /// ShowAmount; the other amounts pass a reference that still has to load.
    /// </summary>
    internal Sprite playerExpSprite = null!;

    public static Element Layout(PreRewardListHandler v)
    {
        var rows = Ui.Row().AlignTo(Align.Left).Gap(12);
        (v.ContentRoot, v.template, v.playerExpSprite) = (rows.Transform, Ui.Template<PreRewardListItem>(), Assets.Get<Sprite>("art/tokens/xp"));
        return rows;
    }

    /// <summary>A reward of an unsupported kind gets no row.</summary>
    /// <exception cref="UnhandledGameStateException">An item reward has no item.</exception>
    public void CreateOrUpdateFromPool(RunReward baseReward)
    {
        var description = $"Reward is Type: {baseReward.GetType().Name}. Quantity {baseReward.Quantity}";
        switch (baseReward)
        {
            case GearExpRunReward gearExp:
                log.Info(description);
                // When the gear or its sparks item is missing, the icon is null and the row is
                // still created with its amount.
                Row().ShowAmount(gearExp.Quantity, gearExp.Gear?.SparksItem?.ImageReference);
                break;
            case CurrencyRunReward currency:
                log.Info(description);
                Row().ShowAmount(currency.Quantity, currency.Currency?.IconReference);
                break;
            // Matches only when Item is not null, which leaves the plain ItemRunReward case below
            // with the rewards that have none.
            case ItemRunReward { Item: { } item }:
                log.Info($"Reward is {(item is Gear ? "Item" : "BaseItem")} Type: {item.GetType().Name}.");
                Row().ShowItem(item);
                break;
            case ItemRunReward:
                throw new UnhandledGameStateException("ItemReward has a reward item of type null, but it is not a reward that has a display setup!");
            case PlayerExpRunReward playerExp:
                log.Info($"<color=#FFFF00>[EXP]</color> {description}");
                Row().ShowAmount(playerExp.Quantity, playerExpSprite);
                break;
            default:
                log.Error($"Reward Type: {baseReward.GetType().Name} is not supported and will not be displayed.");
                break;
        }
    }

    /// <summary>
    /// The cast relies on the template that Layout sets. It is called inside the supported cases
    /// only, so a reward that is rejected takes no row from the pool.
    /// </summary>
    private PreRewardListItem Row() => (PreRewardListItem)CreateOrUpdateFromPool();
}
