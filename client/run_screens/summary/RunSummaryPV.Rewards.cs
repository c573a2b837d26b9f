/*
 * Turns the raw rewards of a run into the rows of the summary list and into the values for the
 * pages that follow. SetRewardsAsync merges experience and items, then waits for the pulses, which
 * come from an event and not from the reward list, and finally fills the rows.
 * AggregatePulseRewardsOrNull relies on locallySimulated to skip that lookup for practice.
 * RenderPulseRewardOverflowTableIfNeeded is separate: it shows how many pulses the player holds,
 * and SetRunDetails starts it.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

// The list of the run's rewards.
public partial class RunSummaryPV
{
    /// <summary>
    /// Compared with the player's holding and not with what the run earned: 9 keeps the quiet
    /// counter and 10 brings up the other.
    /// </summary>
    private const int PulseOverflow = 10;

    /// <summary>The experience and items for the reward pages that follow the summary.</summary>
    private static int rewardXp;
    /// <summary>
    /// Static, so it is shared by all instances of the view. ResetRunDetails clears it,
    /// SetRewardsAsync fills it and NextOrDoneAsync passes it on, so the reset must come before the
    /// new rewards.
    /// </summary>
    private static List<ItemRunReward>? aggregatedFragRewards;

    internal SoundEvent sfxRewards = null!;
    internal Label rewardsHeader = null!;
    internal SceneObject noRewardsText = null!;
    internal RunRewardListHandler listHandler = null!;

    /// <summary>Shown when the player holds <see cref="PulseOverflow"/> pulses or more.</summary>
    internal SceneObject pulseOverflowObject = null!;
    internal ItemCountMeter pulseCountMeter = null!;
    internal ItemCountMeter pulseCountMeterOverflow = null!;

    /// <summary>
    /// In LoadPulseRewards the damage, defense and restore variables come in pairs: the Total ones
    /// fill the ...Total members of PulseRewardsDetail and the Pulses ones fill the ...Count
    /// members. ShowPulseBreakdown uses the counts.
    /// </summary>
    internal GameEventVariableDefinitionAssetReference totalPulsesVariableAddress = new("variables/TotalPulses");
    internal GameEventVariableDefinitionAssetReference damageCountTotalVariableAddress = new("variables/DamageTotal");
    internal GameEventVariableDefinitionAssetReference defenseCountTotalVariableAddress = new("variables/DefenseTotal");
    internal GameEventVariableDefinitionAssetReference restoreCountTotalVariableAddress = new("variables/RestoreTotal");
    internal GameEventVariableDefinitionAssetReference completedMissionPulsesVariableAddress = new("variables/MissionPulses");
    internal GameEventVariableDefinitionAssetReference damageCountPulsesVariableAddress = new("variables/DamagePulses");
    internal GameEventVariableDefinitionAssetReference defenseCountPulsesVariableAddress = new("variables/DefensePulses");
    internal GameEventVariableDefinitionAssetReference restoreCountPulsesVariableAddress = new("variables/RestorePulses");

    /// <summary>Fills the reward list in the background.</summary>
    public void SetRewards(List<RunReward>? rewards) => SetRewardsAsync(rewards).Forget();

    public async FrameTask SetRewardsAsync(List<RunReward>? rewards)
    {
        WWiseHelper.PostEventWithoutCallback(sfxRewards);
        connectedServerValue.Text = ServerLine.Text;
        // A run without an end result passes null, which is treated as an empty list.
        rewards ??= [];
        var exp = AggregatePlayerExpRewardsOrNull(rewards);
        // Separates items with "Spark" in their display name, matching case. An item without a
        // name counts as another item. A lookup returns an empty sequence for an absent key, so
        // either half may be empty.
        var items = AggregateItemRewards(rewards).ToLookup(reward => reward.Item?.DisplayName?.Contains("Spark") == true);
        var (sparks, others) = (items[true], items[false]);
        (rewardXp, aggregatedFragRewards) = (exp?.Quantity ?? 0, [.. others]);

        // Experience and items are stored before this wait, so a player who presses Next while
        // pulses load still gets them on the reward pages.
        var pulse = await AggregatePulseRewardsOrNull();
        // Pulses alone are enough to count as rewards, since they aren't part of the list.
        var hasRewards = pulse != null || rewards.Count > 0;
        rewardsHeader.Text = hasRewards ? "REWARDS FOUND" : "NO REWARDS EARNED";
        noRewardsText.SetActive(!hasRewards);
        listHandler.SceneObject.SetActive(hasRewards);
        if (!hasRewards)
        {
            log.Info("No rewards from run");
            return;
        }

        // Rows from an earlier showing are removed first, or they would stay beside the new ones.
        listHandler.DespawnAll();
        // Sets the order of the rows: pulses, other items, currency, experience, then sparks.
        RunReward?[] displayed = [pulse, .. others, .. rewards.OfType<CurrencyRunReward>(), exp, .. sparks];
        // OfType skips null, which drops the pulse and experience entries when there are none.
        List<RunReward> shown = [.. displayed.OfType<RunReward>()];
        foreach (var reward in shown)
            listHandler.CreateOrUpdateFromPool(reward);
        log.Info($"Rewards from run: {string.Join(',', shown.Select(GetTypeNameFromRunReward))}");
        if (rewardXp > 0)
            log.Info($"<color=#FFFF00>[EXP]</color> Rewarded exp quantity: {rewardXp}");
    }

    /// <summary>
    /// The last mission's pulses as one reward, read from the pulse event; null when there were none, and for a practice run. Also shows the breakdown.
    /// </summary>
    public async FrameTask<ItemRunReward?> AggregatePulseRewardsOrNull()
    {
        // The default value has zero pulses, so for practice the breakdown is hidden and the
        // result is null without asking the event.
        var pulses = locallySimulated ? default : await LoadPulseRewards();
        ShowPulseBreakdown(pulses);
        return pulses.totalPulses < 1 ? null : new() { Item = await PlayerController.Instance.PulseItem.LoadCached(), Quantity = pulses.totalPulses };
    }

    public async FrameTask<PulseRewardsDetail> LoadPulseRewards()
    {
        // Without a pulse event the result is the default, which callers treat as no pulses.
        if (await EventsController.Instance.GetPulseEvent() is not { } pulses)
            return default;

        var (defenseTotal, restoreTotal, damageTotal) =
            (await Read(defenseCountTotalVariableAddress), await Read(restoreCountTotalVariableAddress), await Read(damageCountTotalVariableAddress));
        // Completion is inferred: the mission counts as completed if it gave at least one pulse of
        // its own.
        var isCompleted = await Read(completedMissionPulsesVariableAddress) > 0;
        var (defense, restore, damage) =
            (await Read(defenseCountPulsesVariableAddress), await Read(restoreCountPulsesVariableAddress), await Read(damageCountPulsesVariableAddress));
        // The arguments are positional and nearly all are int, so two in the wrong order would
        // compile and show wrong counts. Keep them in step with the record's declaration.
        return new(isCompleted, damageTotal, damage, defenseTotal, defense, restoreTotal, restore, await Read(totalPulsesVariableAddress));

        async FrameTask<int> Read(GameEventVariableDefinitionAssetReference variable) => EventsController.GetVariableAsInt(pulses, await variable.LoadCached());
    }

    /// <summary>Sums all experience rewards into one; null when there are none.</summary>
    public static PlayerExpRunReward? AggregatePlayerExpRewardsOrNull(IEnumerable<RunReward> rewards)
    {
        // Quantities are added, but PlayerExp takes the highest value. Quantities 30 and 50 with
        // PlayerExp 100 and 150 give 80 and 150.
        List<PlayerExpRunReward> earned = [.. rewards.OfType<PlayerExpRunReward>()];
        return earned.Count == 0 ? null : new() { Quantity = earned.Sum(reward => reward.Quantity), PlayerExp = earned.Max(reward => reward.PlayerExp) };
    }

    /// <summary>One reward for each item. Gear is shown elsewhere.</summary>
    public static List<ItemRunReward> AggregateItemRewards(IEnumerable<RunReward> rewards) =>
    [
        .. rewards.OfType<ItemRunReward>()
            .Where(reward => reward.Item is not Gear)
            .GroupBy(reward => reward.ItemId)
            .Select(group => new ItemRunReward { ItemId = group.Key, Item = group.First().Item, Quantity = group.Sum(reward => reward.Quantity) }),
    ];

    public static string GetTypeNameFromRunReward(RunReward? reward)
    {
        // Null is logged as an error and gives an empty name, so building the log line in
        // SetRewardsAsync doesn't fail.
        if (reward == null)
        {
            log.Error("RunReward is null.");
            return "";
        }

        // An unknown type only causes a warning, and its own type name is still returned.
        if (reward is not (PlayerExpRunReward or CurrencyRunReward or GearExpRunReward or ItemRunReward))
            log.Warn("RunReward type unhandled.");
        return reward.TypeName ?? "";
    }

    public async FrameTask RenderPulseRewardOverflowTableIfNeeded()
    {
        var player = PlayerController.Instance;
        DataStoreValues.CachedLocalPlayerExp = player.LocalPlayerExp;
        // Both counters are updated before one is chosen, so whichever ends up visible has the
        // current number.
        await pulseCountMeter.UpdateCount();
        await pulseCountMeterOverflow.UpdateCount();
        pulseOverflowObject.SetActive(player.CountOfAllItem(await player.PulseItem.LoadCached()) >= PulseOverflow);
    }

    /// <summary>The pulse event's variables for the last run.</summary>
    public readonly record struct PulseRewardsDetail(
        bool isCompleted, int damageTotal, int damageCount, int defenseTotal, int defenseCount, int restoreTotal, int restoreCount, int totalPulses);
}
