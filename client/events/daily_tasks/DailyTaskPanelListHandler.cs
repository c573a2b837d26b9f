using Trailvex.Client.Missions;

namespace Trailvex.Client.Events;

/// <summary>The task rows of the daily-task screen, and the claim of their rewards.</summary>
public class DailyTaskPanelListHandler : DailyTaskListHandlerBase, ILayout<DailyTaskPanelListHandler>
{
    internal DailyTaskItemPanelPV view = null!;

    private IEnumerable<DailyTaskPanelListItem> Rows => AllEntries.Cast<DailyTaskPanelListItem>();

    public static Element Layout(DailyTaskPanelListHandler v) => v.FillWith<DailyTaskPanelListItem>(Ui.Column().Gap(16));

    public void CreateOrUpdateFromPool(GameEventDetail detail, GameEventTaskDetail task)
    {
        var row = (DailyTaskPanelListItem)CreateOrUpdateFromPool();
        (row.dailyEvent, row.task, gameEvent) = (detail, task, detail);
        row.taskLabel.Text = task.Name ?? "";
        ShowReward(row.rewardLabel, row.rewardIcon, task.Content!.TaskRewards[0].Rewards[0]);
        ShowProgress(row.progressAmount, row.progressWheel, task, tier: 0);

        var isClaimed = EventsController.IsTaskRewardClaimed(task);
        var isClaimable = !isClaimed && EventsController.IsTaskComplete(task);
        if (isClaimed)
            (row.progressAmount.Text, row.progressWheel.FillAmount) = ("", 1);
        row.completedCheckmark.SetActive(isClaimed);
        (row.button.Enabled, row.button.Interactable, row.claimOutline.Enabled) = (isClaimable, !isClaimed, isClaimable);
        row.progressWheel.Color = isClaimed || isClaimable ? row.completedColor : row.normalColor;
        row.claimBanner.SetActive(isClaimable);
        row.rewardLabel.SceneObject.SetActive(!isClaimed && !isClaimable);
        row.rewardIcon.SceneObject.SetActive(!isClaimed);
    }

    /// <summary>The ad button takes no tap until the claim and its reward pages are over, and the rows none until they have been filled again.</summary>
    /// <param name="index">The task's reward tier.</param>
    public async FrameTask ClaimTaskReward(GameEventTaskDetail task, int index)
    {
        if (!EventsController.IsTaskComplete(task, index))
            return;
        foreach (var row in Rows)
            row.button.Interactable = false;
        view.adButton.Interactable = false;

        var rewardEntryId = task.Content!.TaskRewards[index].RewardEntryId;
        try
        {
            if (await EventsController.Instance.ClaimGameEventRewards(gameEvent!.ContextId, rewardEntryId, task.ContextId) is { } response)
            {
                await RewardsController.Instance.DisplayRewards(response);
            }
        }
        finally
        {
            view.adButton.Interactable = true; // redrawing the screen unlocks the rows, but not this button
        }

        await view.RefreshView();
    }
}
