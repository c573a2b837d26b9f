/*
 * Creates the calendar's day items from the pool and hands them back as a typed list, leaving out
 * days with a reward that cannot be shown.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>Lists the days of the login calendar.</summary>
public class DailyRewardListHandler : ListHandler
{
    private static readonly ILog log = LogManager.GetLogger(nameof(DailyRewardListHandler));

    /// <summary>
    /// Compared by exact type, so a subclass of one of these is not accepted unless it is added
    /// here.
    /// </summary>
    private static readonly List<Type> supportedBaseRewards =
        [typeof(ItemRunReward), typeof(GearExpRunReward), typeof(CurrencyRunReward), typeof(PlayerExpRunReward)];

    /// <summary>Adds a day, unless one of its rewards is of a kind that a day cannot show.</summary>
    public void CreateOrUpdateFromPool(
        DailyLoginRewardsTab tab, GameEventScoreBasedRewardDetail rewardDetail, GameEventDetail eventDetail, GameEventTaskDetail taskDetail)
    {
        // One unsupported reward leaves out the whole day, not just that reward. A day whose
        // reward list is null passes the check and is still created.
        if (rewardDetail.Rewards?.Find(reward => !supportedBaseRewards.Contains(reward.GetType())) is { } unsupported)
        {
            log.Error($"Reward Type: {unsupported.GetType().Name} is not supported and will not be displayed.");
            return;
        }

        log.DebugFormat("Creating daily reward list item number {0}.", rewardDetail.ScoreRequiredToClaim);
        ((DailyRewardListItem)CreateOrUpdateFromPool()).SetData(tab, rewardDetail, eventDetail, taskDetail);
    }

    public List<DailyRewardListItem> GetAllDailyRewardItems() => [.. AllEntries.OfType<DailyRewardListItem>()];
}
