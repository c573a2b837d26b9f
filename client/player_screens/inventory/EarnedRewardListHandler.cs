using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Base of the lists of earned rewards. Rewards with the same id share a row.</summary>
public abstract class EarnedRewardListHandler<T> : ListHandler where T : EarnedRewardListItem
{
    private protected readonly ILog log;

    /// <summary>The icon for player experience.</summary>
    internal Sprite expSprite = null!;

    protected EarnedRewardListHandler() => log = LogManager.GetLogger(GetType().Name);

    /// <summary>Returns the row with this id, creating it when there is none.</summary>
    public virtual T? CreateAndUpdateSharedState(RunReward reward, string id)
    {
        if (AllEntries.Find(row => row.Id == id) is T known)
            return known;
        var row = (T)CreateOrUpdateFromPool();
        row.Id = id;
        return row;
    }

    /// <summary>Logs an error for a null or unsupported reward, and returns null.</summary>
    private protected T? LogUnsupported(RunReward? reward)
    {
        log.Error(reward == null
            ? "Cannot create item since the run reward provided was null!"
            : $"Cannot create item since the run reward provided is {reward.GetType().Name} which is not configured!");
        return null;
    }
}
