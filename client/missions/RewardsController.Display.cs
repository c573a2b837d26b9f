using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

// Shows rewards, one page for each.
public partial class RewardsController
{
    public string ShareTitleString = "";
    public string ShareURL = "";
    public PanelTypeAssetReference CurrencyRewardPanelAssetRef = null!;
    public PanelTypeAssetReference GearUnlockRewardPanelAssetRef = null!;
    public PanelTypeAssetReference GearFragRewardPanelAssetRef = null!;
    public PanelTypeAssetReference GearExpRewardPanelAssetRef = null!;
    public PanelTypeAssetReference ItemRewardPanelAssetRef = null!;
    public PanelTypeAssetReference MissionUnlockPanelAssetRef = null!;
    public GameDataTagAssetReference GearFragmentTagAssetReference = null!;
    public GameDataTagAssetReference GearExpTagAssetReference = null!;

    /// <summary>All displays use the same page controllers, so two at once would skip each other's pages.</summary>
    private TurnQueue displays = new();

    /// <summary>Ends with the last display that has been started; never fails.</summary>
    public FrameTask RunningDisplay { get; private set; }

    /// <summary>Ends when the cached totals include the rewards of the running display. False when they could not be fetched.</summary>
    internal FrameTask<bool> Totals { get; private set; }

    /// <summary>For rewards that the backend has granted. Waits for an earlier display, and ends when the player has been through all pages.</summary>
    public FrameTask DisplayRewards(BaseRunRewardsResponse runRewards) => DisplayRewards(runRewards, []);

    /// <inheritdoc cref="DisplayRewards(BaseRunRewardsResponse)"/>
    public FrameTask DisplayRewards(BaseRunRewardsResponse runRewards, IEnumerable<MissionArea> unlockedMissions) =>
        Display(pushed => InternalDisplayRewards(pushed, runRewards, unlockedMissions));

    /// <summary>Shows only gear fragments, gear experience and player experience. For rewards that the cached totals include.</summary>
    public FrameTask DisplayRewards(int playerExpEarned, List<ItemRunReward>? itemRunRewards) => Display(async pushed =>
    {
        Totals = FrameTask<bool>.FromResult(PlayerController.Instance.IsProfileCurrent);
        DataStoreValues.CachedLocalPlayerExp = PlayerController.Instance.LocalPlayerExp - playerExpEarned;
        var (fragment, exp) = await FrameTask.WhenAll(GearFragmentTagAssetReference.LoadCached(), GearExpTagAssetReference.LoadCached());
        var items = (itemRunRewards ?? []).Where(reward => reward.Item is { } item && (item.HasTag(fragment) || item.HasTag(exp)));
        await InternalShowItemRewardsAsCraftingComponents(pushed, SumOf(items));
        await InternalDisplayPlayerExpAndLevelingUpRewards(pushed, playerExpEarned);
    });

    /// <summary>One entry for each item, in the order of their first appearance.</summary>
    private static List<(BaseItem Item, int Amount)> SumOf(IEnumerable<ItemRunReward> rewards) =>
        [.. rewards.GroupBy(reward => reward.Item!).Select(group => (group.Key, group.Sum(reward => reward.Quantity)))];

    /// <summary>Every page counts up to the total that is fetched here. What was cached before may or may not include the rewards.</summary>
    private static async FrameTask<bool> FetchTotals(int playerExpEarned)
    {
        var player = PlayerController.Instance;
        await player.RefreshLocalPlayerInventory();
        DataStoreValues.CachedLocalPlayerExp = player.LocalPlayerExp - playerExpEarned;
        return player.IsProfileCurrent;
    }

    private static async FrameTask Show<Tpvc, Tpv>(List<IPanelViewController> pushed, PanelTypeAssetReference panel, Action<Tpvc> setUp)
        where Tpvc : GenericRewardPVC<Tpv> where Tpv : PanelViewBase, IModalPanelView =>
        await PVCHelper.Instance.MainPVCActionThenPushModal<Tpvc, Tpv, bool>(panel, page =>
        {
            setUp(page);
            pushed.Add(page);
        });

    private async FrameTask InternalDisplayRewards(
        List<IPanelViewController> pushed,
        BaseRunRewardsResponse runRewards,
        IEnumerable<MissionArea> unlockedMissions)
    {
        var playerExpEarned = (runRewards.PlayerExpRewards ?? []).Sum(reward => reward.Quantity);
        Totals = FetchTotals(playerExpEarned);
        var currencies = (runRewards.CurrencyRewards ?? []).Where(reward => reward.Currency is not null)
            .GroupBy(reward => reward.Currency!).Select(group => (Currency: group.Key, Amount: group.Sum(reward => reward.Quantity)));
        foreach (var (currency, amount) in currencies.ToList())
            await Show<CurrencyRewardPVC, CurrencyRewardPV>(pushed, CurrencyRewardPanelAssetRef, page => page.SetRewardDetails(currency, amount));

        var items = (runRewards.ItemRewards ?? []).Where(reward => reward.Item != null).ToLookup(reward => reward.Item is Gear);
        foreach (var gear in items[true].Select(reward => (Gear)reward.Item!).Distinct().ToList())
            await Show<GearUnlockRewardPVC, GearUnlockRewardPV>(pushed, GearUnlockRewardPanelAssetRef, page => page.SetRewardDetails(gear));
        await InternalShowItemRewardsAsCraftingComponents(pushed, SumOf(items[false]));

        foreach (var mission in unlockedMissions)
            await Show<MissionAreaUnlockRewardPVC, MissionAreaUnlockRewardPV>(pushed, MissionUnlockPanelAssetRef, page => page.SetRewardDetails(mission));
        await InternalDisplayPlayerExpAndLevelingUpRewards(pushed, playerExpEarned);
        QuestController.Instance.DidPlayerActionDirtiedQuests = true; // there are tasks for earning experience and sparks, for levels and for owned gear
    }

    private async FrameTask InternalShowItemRewardsAsCraftingComponents(List<IPanelViewController> pushed, List<(BaseItem Item, int Amount)> itemRewards)
    {
        var (fragment, exp) = await FrameTask.WhenAll(GearFragmentTagAssetReference.LoadCached(), GearExpTagAssetReference.LoadCached());
        foreach (var (item, amount) in itemRewards)
        {
            if (item.HasTag(fragment))
                await Show<GearFragmentRewardPVC, GearFragmentRewardPV>(pushed, GearFragRewardPanelAssetRef, page => page.SetRewardDetails(item, amount));
            else if (item.HasTag(exp) && GearOf(item) is { } gear)
                await Show<GearExpRewardPVC, GearExpRewardPV>(pushed, GearExpRewardPanelAssetRef, page => page.SetRewardDetails(gear, amount));
            else
                await Show<ItemRewardPVC, ItemRewardPV>(pushed, ItemRewardPanelAssetRef, page => page.SetRewardDetails(item, amount));
        }
    }

    /// <summary>Sparks that belong to no gear are shown with the equipped gear.</summary>
    private static Gear? GearOf(BaseItem sparks) =>
        GameDataController.Instance.GetAllOfType<Gear>().Find(gear => gear.SparksItem == sparks) ?? PlayerController.Instance.EquippedGear;

    /// <summary>Pops every pushed panel at the end, also after a failure, and wherever it stands on the main stack.</summary>
    /// <param name="show">Adds each panel that it pushes to the list.</param>
    private async FrameTask Display(Func<List<IPanelViewController>, FrameTask> show)
    {
        var end = new FrameTaskSource();
        RunningDisplay = end.Task;
        try
        {
            await displays.Run(ShowAndPop);
        }
        finally
        {
            end.TrySetResult();
        }

        async FrameTask ShowAndPop()
        {
            var pushed = new List<IPanelViewController>();
            await FrameTask.WaitUntil(() => !ActiveRunController.Instance.IsInRun); // a page would cover the fight
            try
            {
                await show(pushed);
            }
            finally
            {
                await PopPages(pushed);
            }
        }
    }

    /// <summary>Pops all pages at once. The top one goes first, so that it stays in front during the hide animation.</summary>
    private static async FrameTask PopPages(List<IPanelViewController> pushed)
    {
        var stack = await PVCHelper.Instance.MainStack.LoadCached();
        await Task.WhenAll(Enumerable.Reverse(pushed).Select(stack.PopSpecificAsync));
        pushed.Clear();
    }
}
