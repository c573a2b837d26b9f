/*
 * Walks the player through the rewards and then the missions of a new level, one page per push of
 * the same panel. ViewWillAppear pops one entry and has the view draw it; Next either pushes the
 * panel again or, with both stacks empty, sends the level-up request and goes to the home panel.
 * With two rewards and one mission, three pages appear and the third press of Next finishes. The
 * stacks stay in this controller between pushes.
 */
using Trailvex.Client.Host;
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Shows a level's rewards and unlocked missions, one page each. After the last page it requests the level-up and goes home.</summary>
public class LevelRewardPVC : KelvadiPVCBehaviour<LevelRewardPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(LevelRewardPVC));

    // The number of reward pages shown so far.
    internal int rewardsDisplayed;
    internal int missionsDisplayed;

    /// <summary>True while the level-up request is pending, so that a second press of Next sends no duplicate.</summary>
    private bool isFinishing;

    public Stack<BaseReward>? RewardsToDisplay { get; private set; }
    public Stack<MissionArea>? MissionsToDisplay { get; private set; }

    /// <summary>The subject of the latest page of its kind.</summary>
    public BaseReward? RewardDisplayed { get; private set; }

    /// <inheritdoc cref="RewardDisplayed"/>
    public MissionArea? MissionDisplayed { get; private set; }

    /// <summary>
    /// A null stack counts as empty, so the state after ResetRewards is treated like a sequence
    /// that has run out.
    /// </summary>
    public static bool IsRewardsEmpty(Stack<BaseReward>? rewards) => rewards is not { Count: > 0 };
    public static bool IsMissionsEmpty(Stack<MissionArea>? missions) => missions is not { Count: > 0 };

    /// <summary>Call before the first push. Pages are popped from the top of the stack.</summary>
    public void SetRewardsToDisplay(Stack<BaseReward> rewards) => RewardsToDisplay = rewards;

    /// <inheritdoc cref="SetRewardsToDisplay"/>
    public void SetMissionsToDisplay(Stack<MissionArea> missions) => MissionsToDisplay = missions;

    /// <summary>
    /// RewardDisplayed and MissionDisplayed are left alone and keep the subject of the last page.
    /// </summary>
    public void ResetRewards() => (RewardsToDisplay, MissionsToDisplay, rewardsDisplayed, missionsDisplayed) = (null, null, 0, 0);

    /// <summary>Each push shows the next page.</summary>
    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        // Missions wait until the reward stack is used up.
        if (!IsRewardsEmpty(RewardsToDisplay))
        {
            Log("Trying to display next reward panel");
            await RewardsWillAppearAsync();
        }
        else if (!IsMissionsEmpty(MissionsToDisplay))
        {
            Log("Trying to display next mission panel");
            MissionWillAppear();
        }
        else
        {
            log.Error("<color=#FFFF00>[EXP]</color> Trying to display rewards panel, but no rewards have been set!");
            // With nothing to show, the flow still ends in the usual way: the level-up request is
            // sent and the player goes home.
            FinishPanel();
        }
    }

    public async FrameTask RewardsWillAppearAsync()
    {
        rewardsDisplayed++;
        // Popped before the pictures load, so the entry is used up even if loading or the choice
        // of page throws.
        RewardDisplayed = RewardsToDisplay!.Pop();
        var quantity = RewardDisplayed.Quantity.AsIntOrZero();
        // The patterns also demand a non-null gear or currency, so a reward with a missing value
        // falls through to default and throws. Among item rewards, only gear has a page.
        switch (RewardDisplayed)
        {
            case GearExpReward { Gear: GearValue { TheValue: { } gear } }:
                var sparks = await gear.SparksItem!.ImageReference!.LoadCached();
                View!.SetViewForGearExp(gear, playerController.GetGearInstance(gear), quantity, sparks);
                break;
            case VirtualCurrencyReward { Currency: VirtualCurrencyValue { TheValue: { } currency } }:
                var (icon, iconMany) = await FrameTask.WhenAll(currency.IconReference!.LoadCached(), currency.IconManyReference!.LoadCached());
                // The view adds quantity to this balance for its count-up, so the balance must be
                // the one before the reward.
                View!.SetViewForCurrency(currency, quantity, playerController.GetCurrencyAmount(currency), icon, iconMany);
                break;
            case ItemReward { Item: ItemValue { TheValue: Gear gear } }:
                View!.SetViewForNewGear(gear, await gear.ImageReference!.LoadCached());
                break;
            default:
                throw NoPageFor(RewardDisplayed);
        }
    }

    public void MissionWillAppear()
    {
        missionsDisplayed++;
        MissionDisplayed = MissionsToDisplay!.Pop();
        View!.SetViewForMissionUnlock(MissionDisplayed);
    }

    public void NextRewardOrDone() => NextRewardOrDoneAsync().Forget();

    public async FrameTask NextRewardOrDoneAsync()
    {
        if (IsRewardsEmpty(RewardsToDisplay) && IsMissionsEmpty(MissionsToDisplay))
        {
            Log("next button hit on last panel");
            await FinishPanelAsync();
            return;
        }

        Log(IsRewardsEmpty(RewardsToDisplay) ? "next button hit on mission sequence" : "next button hit during reward sequence");
        await pvcHelper.PushMain(PanelType!);
    }

    public void FinishPanel() => FinishPanelAsync().Forget();

    public async FrameTask FinishPanelAsync()
    {
        if (isFinishing)
            return;
        isFinishing = true;
        try
        {
            // Leaves both stacks empty before the request goes out. If the request fails, the
            // finally block lowers the flag, and the next press of Next finds nothing to show and
            // comes here again to retry.
            ResetRewards();
            await playerController.UpgradePlayerLevel();
            await FrameTask.NextFrame();
            await pvcHelper.ClearThenPushMain(View!.toMainPanel);
        }
        finally
        {
            isFinishing = false;
        }
    }

    /// <summary>
    /// The arms go from narrow to wide: an item value holding something other than gear, an item
    /// reward with another kind of value or null, then the rest, including a gear or currency
    /// reward whose value is null.
    /// </summary>
    private static UnhandledGameStateException NoPageFor(BaseReward reward) => new(reward switch
    {
        ItemReward { Item: ItemValue { TheValue: var item } } => $"ItemValue has a item of type {item?.GetType().Name}, but it's display is not setup!",
        ItemReward { Item: var value } => $"ItemReward has a reward item of type {value?.GetType().Name}, but it is not a reward that has a display setup!",
        _ => $"{reward.GetType().Name} is not a reward that has a display setup!",
    });

    private static void Log(string text) => log.Info($"<color=#FFFF00>[EXP]</color> {text}");
}
