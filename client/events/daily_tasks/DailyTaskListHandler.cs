namespace Trailvex.Client.Events;

/// <summary>A list of daily tasks that only shows their progress.</summary>
public class DailyTaskListHandler : DailyTaskListHandlerBase, ILayout<DailyTaskListHandler>
{
    public static Element Layout(DailyTaskListHandler v) => v.FillWith<DailyTaskListItem>(Ui.Column().Gap(16));

    /// <param name="index">The tier whose progress is shown, and the reward's position in the first tier.</param>
    public void CreateOrUpdateFromPool(GameEventDetail detail, GameEventTaskDetail task, int index)
    {
        var row = (DailyTaskListItem)CreateOrUpdateFromPool();
        (row.dailyEvent, row.task, row.index, gameEvent) = (detail, task, index, detail);
        row.TaskLabel.Text = task.Name ?? "";
        ShowReward(row.RewardLabel, row.RewardIcon, task.Content!.TaskRewards[0].Rewards[index]);
        ShowProgress(row.ProgressAmount, row.ProgressWheel, task, index);

        var isDone = EventsController.IsTaskCompleteAndRewardClaimed(task, index);
        row.CompletedCheckmark.SetActive(isDone);
        row.ProgressRoot.SetActive(!isDone);
        row.RewardLabel.SceneObject.SetActive(!isDone);
        row.RewardIcon.SceneObject.SetActive(!isDone);
    }

    /// <summary>Claims nothing; completes after one frame.</summary>
    public FrameTask ClaimTaskReward(GameEventTaskDetail task, int index) => FrameTask.NextFrame(DestroyToken);
}
