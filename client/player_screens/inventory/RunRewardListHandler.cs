namespace Trailvex.Client;

/// <summary>What a run has earned: a row for each kind, with the sum of its amounts.</summary>
public class RunRewardListHandler : ListHandler
{
    internal Sprite expSprite = null!;

    /// <summary>None when the reward can't be shown.</summary>
    public RunRewardListItem? CreateOrUpdateFromPool(RunReward? reward) => null;
}
