namespace Trailvex.Client;

// Shows the player what there was to earn.
public partial class RewardsController
{
    public string ShareTitleString = "";
    public string ShareURL = "";

    /// <summary>Runs as long as the player is shown rewards.</summary>
    public FrameTask RunningDisplay { get; private set; }

    /// <summary>Ends when the player has seen everything.</summary>
    public FrameTask DisplayRewards(BaseRunRewardsResponse runRewards) => FrameTask.CompletedTask;

    /// <inheritdoc cref="DisplayRewards(BaseRunRewardsResponse)"/>
    public FrameTask DisplayRewards(int playerExpEarned, List<ItemRunReward>? itemRunRewards) =>
        Display(pushed => InternalDisplayPlayerExpAndLevelingUpRewards(pushed, playerExpEarned));

    /// <summary>Takes away what the show has left on the main stack, wherever it stands by then.</summary>
    /// <param name="show">Adds each panel that it pushes to the list.</param>
    private async FrameTask Display(Func<List<IPanelViewController>, FrameTask> show)
    {
        var end = new FrameTaskSource();
        RunningDisplay = end.Task;
        var pushed = new List<IPanelViewController>();
        try
        {
            await show(pushed);
        }
        finally
        {
            // The lowest first: those above cover it while it goes.
            var stack = await PVCHelper.Instance.MainStack.LoadCached();
            foreach (var panel in pushed) await stack.PopSpecificAsync(panel);
            end.TrySetResult();
        }
    }
}
