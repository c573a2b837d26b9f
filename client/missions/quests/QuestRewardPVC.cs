using Trailvex.Client.Host;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

/// <summary>
/// Shows authored rewards one page each, by pushing its own panel again for every reward. Player experience is summed and shown last.
/// </summary>
public class QuestRewardPVC : KelvadiPVCBehaviour<QuestRewardPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(QuestRewardPVC));

    /// <summary>Set before the first push; null while no sequence runs.</summary>
    public Stack<BaseReward>? RewardsToDisplay;

    private int rewardsDisplayed;
    private int xpRewarded;
    private Task<PlayerExpRewardPVC?>? XpRewardPvcTask;

    /// <summary>The last reward has been taken. The page is shown again below the experience panel, and must do nothing then.</summary>
    private bool isFinishing;

    public bool MoreRewardsToBeDisplayed => RewardsToDisplay is { Count: > 0 };

    /// <summary>Whether the page that is being shown waits for the player. The page of an experience reward doesn't.</summary>
    internal bool WaitsForNextReward { get; private set; }

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        XpRewardPvcTask ??= pvcHelper.GetMainPVC<PlayerExpRewardPVC>(View!.toXpPanel);
        WaitsForNextReward = !isFinishing;
        if (isFinishing)
            return;
        if (!MoreRewardsToBeDisplayed)
        {
            log.Error("Trying to display rewards panel, but no rewards have been set!");
            return;
        }

        rewardsDisplayed++;
        await Show(RewardsToDisplay!.Pop(), View!);
    }

    public async FrameTask NextRewardOrDoneAsync()
    {
        if (MoreRewardsToBeDisplayed)
        {
            await pvcHelper.PushMain(this);
            return;
        }

        isFinishing = true;
        try
        {
            if (xpRewarded > 0)
                await PushXpPanelAsync();
            await PopPages();
        }
        finally
        {
            OnFinish();
        }
    }

    /// <summary>Ends when the player has answered the experience panel.</summary>
    public async FrameTask PushXpPanelAsync()
    {
        var xpPanel = (await XpRewardPvcTask!)!;
        xpPanel.ExpAmount = xpRewarded;
        await FrameTask.NextFrame();
        await xpPanel.PushModalAndWaitForCompleteOrCancelled();
    }

    public void OnFinish() => (RewardsToDisplay, rewardsDisplayed, xpRewarded, isFinishing) = (null, 0, 0, false);

    private static Gear GearOf(ItemReward reward) => reward.Item switch
    {
        ItemValue { TheValue: Gear gear } => gear,
        ItemValue other => throw new UnhandledGameStateException(
            $"ItemValue has a item of type {other.TheValue?.GetType().Name}, but it's display is not setup!"),
        _ => throw new UnhandledGameStateException(
            $"ItemReward has a reward item of type {reward.Item?.GetType().Name}, but it is not a reward that has a display setup!"),
    };

    private async FrameTask Show(BaseReward reward, QuestRewardPV view)
    {
        var quantity = reward.Quantity.AsIntOrZero();
        switch (reward)
        {
            case GearExpReward { Gear: GearValue { TheValue: { } gear } }:
                var sparksImage = await gear.SparksItem!.ImageReference.LoadIfAny();
                view.SetViewForGearExp(gear, playerController.GetGearInstance(gear), quantity, sparksImage);
                break;
            case VirtualCurrencyReward { Currency: VirtualCurrencyValue { TheValue: { } currency } }:
                WWiseHelper.PostEventWithoutCallback(view.rewardCoins);
                view.SetViewForCurrency(currency, quantity, playerController.GetCurrencyAmount(currency));
                break;
            case ItemReward itemReward:
                var newGear = GearOf(itemReward);
                view.SetViewForNewGear(newGear, await newGear.ImageReference.LoadIfAny());
                break;
            case PlayerExpReward:
                xpRewarded += quantity;
                WaitsForNextReward = false;
                NextRewardOrDoneAsync().Forget();
                break;
            default:
                throw new UnhandledGameStateException($"{reward.GetType().Name} is not a reward that has a display setup!");
        }
    }

    /// <summary>Pops the pages and the experience panel in one step. Panels of other screens stay, also one that was pushed over the pages.</summary>
    private async FrameTask PopPages()
    {
        var stack = await pvcHelper.MainStack.LoadCached();
        IPanelViewController? xpPanel = xpRewarded > 0 ? await XpRewardPvcTask! : null;
        log.Info($"Closing {rewardsDisplayed} reward pages");
        if (stack.Reverse().TakeWhile(IsOwn).Count() is > 0 and var onTop)
            await stack.PopAsync(onTop);
        await Task.WhenAll(stack.Where(IsOwn).ToList().Select(stack.PopSpecificAsync));

        bool IsOwn(IPanelViewController panel) => ReferenceEquals(panel, this) || panel == xpPanel;
    }
}
