using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

// The claims of a task's reward and of the quest's own.
public partial class QuestLinePVC
{
    public FrameTask ClaimQuestReward() => ClaimReward(null);

    /// <summary>Claims, shows the reward pages and fills the screen again. The last step also follows a failure.</summary>
    /// <param name="taskListItem">Null claims the reward of the quest.</param>
    public async FrameTask ClaimReward(TaskListItem? taskListItem)
    {
        log.Debug($"<color=#FFFF00>[EXP]</color> {nameof(ClaimReward)}: taskListItem: {taskListItem}");
        var claimButton = View!.Claim;
        try
        {
            claimButton.Interactable = false;
            FindCachedRecords();
            var task = taskListItem?.QuestTaskDetail;
            task = QuestContext!.Tasks.Find(cached => cached.ContextId == task?.ContextId) ?? task;
            if (await questController.ClaimReward(QuestLineContext!, QuestContext, task) is { } response)
                await rewardsController.DisplayRewards(response);
        }
        finally
        {
            if (this.Exists()) // a restart may have unloaded the scene meanwhile
            {
                claimButton.Interactable = true;
                playerController.RefreshLocalPlayerInventory().Forget();
                if (IsVisible)
                    await ViewWillAppear();
            }
        }
    }

    /// <summary>The rewards for <see cref="QuestRewardPVC.RewardsToDisplay"/>: player experience is popped last.</summary>
    /// <param name="taskListItem">Null takes the rewards of the quest.</param>
    public Stack<BaseReward> CreateRewardsStack(TaskListItem? taskListItem)
    {
        var rewards = taskListItem == null
            ? QuestContext!.Content!.QuestCompletionRewards
            : [taskListItem.QuestDetail!.Content!.GetTaskEntryFromDetail(taskListItem.QuestTaskDetail!)!.Reward!];
        return new(rewards.OrderByDescending(reward => reward is PlayerExpReward));
    }
}
