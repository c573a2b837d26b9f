/*
 * Turns each reward of a run into a pooled row with a name, pictures, an amount and, where it
 * applies, progress. CreateOrUpdateFromPool picks a setup method by reward type, and each one gets
 * its row from Row, which sets the shared state and the name. Pictures that aren't cached arrive
 * later through WhenLoaded, which drops them if the row has been despawned. Levels and quantities
 * come from PlayerController. Since rows are reused, a setup method must also switch off what its
 * reward doesn't show.
 */
using Trailvex.Client.Player;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Lists a run's rewards, with the progress that they add to the player level, gear levels and recipes.</summary>
public class RunRewardListHandler : EarnedRewardListHandler<RunRewardListItem>
{
    /// <summary>The player's cached totals include the listed rewards. False for rewards that are yet to be claimed.</summary>
    internal bool AreGranted;

    /// <summary>Null for a null or unsupported reward, which is logged as an error.</summary>
    public RunRewardListItem? CreateOrUpdateFromPool(RunReward? reward) => reward switch
    {
        ItemRunReward item => SetupItem(item),
        CurrencyRunReward currency => SetupCurrency(currency),
        GearExpRunReward gearExp => SetupGear(gearExp),
        PlayerExpRunReward exp => SetupPlayerExp(exp),
        _ => LogUnsupported(reward),
    };

    public RunRewardListItem SetupItem(ItemRunReward itemReward)
    {
        var item = itemReward.Item;
        var row = Row(itemReward, itemReward.ItemId, item?.DisplayName);
        var picture = item?.ImageReference;
        // Shows the amount at once, with the cached picture or none. It must precede WhenLoaded,
        // whose callback may run immediately.
        row.SetStandard(picture?.Cached, picture?.Cached, itemReward.Quantity);
        row.WhenLoaded(picture, sprite => row.SetPictures(sprite, sprite));
        ShowRecipeProgress(row, item);
        return row;
    }

    public RunRewardListItem SetupCurrency(CurrencyRunReward currencyReward)
    {
        var currency = currencyReward.Currency;
        var row = Row(currencyReward, currencyReward.CurrencyCode, currency?.DisplayNameMany);
        row.SetStandard(currency?.IconManyReference?.Cached, currency?.QuantityIconReference?.Cached, currencyReward.Quantity);
        // Runs only when both pictures exist and have loaded; if either reference is null, the
        // cached ones set above stay.
        row.WhenLoaded(currency?.IconManyReference, currency?.QuantityIconReference, row.SetPictures);
        // Currency has no level or recipe, so a display left on by the row's previous use is
        // hidden.
        row.ToggleLevelDisplay(false);
        return row;
    }

    /// <summary>The row's amount and progress are set only once its pictures have loaded.</summary>
    public RunRewardListItem SetupGear(GearExpRunReward gearExpReward)
    {
        var row = Row(gearExpReward, gearExpReward.GearId, gearExpReward.Gear?.DisplayName);
        // Without the gear's definition there is nothing to load or measure, so the row keeps only
        // its shared state and an empty name.
        if (gearExpReward.Gear is not { } gear)
            return row;
        row.WhenLoaded(gear.ImageReference, gear.SparksItem?.ImageReference, (icon, quantityIcon) =>
        {
            row.SetStandard(icon, quantityIcon, gearExpReward.Quantity);
            row.ToggleLevelDisplay(true);
            // The instance is read when the pictures arrive, not when the row is created, so it
            // reflects the inventory at that moment.
            row.SetGearLevels(gear, PlayerController.Instance.GetGearInstance(gear));
        });
        return row;
    }

    public RunRewardListItem SetupPlayerExp(PlayerExpRunReward reward)
    {
        var row = Row(reward, reward.Id, "Experience");
        // The experience sprite is already at hand, so no load is needed and the row is complete
        // on return.
        row.SetStandard(expSprite, expSprite, reward.Quantity);
        row.ToggleLevelDisplay(true);
        var player = PlayerController.Instance;
        row.SetPlayerLevel(player.LocalPlayerLevel, player.LocalPlayerExp);
        return row;
    }

    private static void ShowRecipeProgress(RunRewardListItem row, BaseItem? item)
    {
        var player = PlayerController.Instance;
        // Finds the item's own entry among the inputs of the recipe that uses it. A missing item,
        // recipe or entry gives null, and the progress is hidden.
        var input = item == null ? null : player.GetCraftingRecipeByInput(item)?.CraftingInputs?.Items?.Find(input => input.ItemId == item.Id);
        row.ToggleLevelDisplay(input != null);
        // If the recipe needs 20 and the player holds 12, the row gets 12 and 20. The reward's own
        // quantity isn't added here.
        if (input != null)
            row.SetItemRecipeProgress(player.GetItemQuantityInInventory(item), input.Quantity);
    }

    /// <summary>
    /// The common first step of the setup methods. A missing ID or name becomes an empty string,
    /// which also clears the name left by the row's previous use.
    /// </summary>
    private RunRewardListItem Row(RunReward reward, string? id, string? name)
    {
        var row = CreateAndUpdateSharedState(reward, id ?? "")!;
        row.rewardName.Text = name ?? "";
        return row;
    }
}
