namespace Trailvex.Client;

// Rewards are listed by the screens themselves; a show of their own doesn't exist yet.
public partial class RewardsController
{
    public string ShareTitleString = "";
    public string ShareURL = "";

    /// <summary>Ends when the player has seen everything.</summary>
    public FrameTask DisplayRewards(BaseRunRewardsResponse runRewards) => FrameTask.CompletedTask;

    /// <inheritdoc cref="DisplayRewards(BaseRunRewardsResponse)"/>
    public FrameTask DisplayRewards(int playerExpEarned, List<ItemRunReward>? itemRunRewards) => FrameTask.CompletedTask;
}
