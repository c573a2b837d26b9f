using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Base of the lists of what was earned. Rewards with the same key share a row.</summary>
public abstract class EarnedRewardListHandler<T> : ListHandler where T : EarnedRewardListItem
{
    private protected readonly ILog log;

    /// <summary>The picture of the player's experience.</summary>
    internal Sprite expSprite = null!;

    protected EarnedRewardListHandler() => log = LogManager.GetLogger(GetType().Name);

    /// <summary>The row of this key, or a new one.</summary>
    public virtual T? CreateAndUpdateSharedState(RunReward reward, string id)
    {
        if (AllEntries.Find(row => row.Id == id) is T known)
            return known;
        var row = (T)CreateOrUpdateFromPool();
        row.Id = id;
        return row;
    }

    /// <summary>For a reward that has no row.</summary>
    private protected T? Refuse(RunReward? reward)
    {
        log.Error(reward == null
            ? "Cannot create item since the run reward provided was null!"
            : $"Cannot create item since the run reward provided is {reward.GetType().Name} which is not configured!");
        return null;
    }
}
