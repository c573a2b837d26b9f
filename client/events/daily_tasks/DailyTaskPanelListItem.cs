/*
 * Lays out a tappable task row and passes its tap on to the list. DailyTaskPanelListHandler fills
 * the fields and sets the button, colours and banner to match the claim state. The claim itself
 * runs in that list, because it has to lock all rows and redraw the screen.
 */
using Trailvex.Client.Missions;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>The row of one daily task. A tap claims its reward once the task is complete.</summary>
public class DailyTaskPanelListItem : RewardListItem, ILayout<DailyTaskPanelListItem>
{
    internal GameEventDetail dailyEvent = null!;
    internal GameEventTaskDetail task = null!;
    internal Button button = null!;
    internal Label taskLabel = null!;
    internal Label rewardLabel = null!;
    internal Label progressAmount = null!;
    internal SceneObject claimBanner = null!;
    internal Outline claimOutline = null!;
    internal Image rewardIcon = null!;

    /// <summary>The ring: its fill is the progress, its colour the state.</summary>
    internal Image progressWheel = null!;
    internal SceneObject completedCheckmark = null!;
    internal Color normalColor = Palette.Sky;
    internal Color completedColor = Palette.Teal;

    public static Element Layout(DailyTaskPanelListItem v)
    {
        // The callback reads the row's task only when tapped, so it also works after the pool has
        // given the row another task.
        var row = new TaskRowLayout(() => v.OnSelectedAsync().Forget());
        (v.taskLabel, v.progressAmount, v.progressWheel) = (row.Description, row.ProgressAmount, row.ProgressWheel);
        (v.rewardIcon, v.rewardLabel, v.completedCheckmark) = (row.RewardIcon, row.RewardAmount, row.CompletedCheckmark);
        (v.claimBanner, v.button, v.claimOutline) = (row.ClaimBanner, row.Button!, row.ClaimOutline);
        return row.Root;
    }

    public async FrameTask OnSelectedAsync()
    {
        // Without a list, or with an unfinished or already claimed task, the tap does nothing.
        // Tier 0 is the one whose reward and progress the list draws.
        if (TryGetListHandler(out DailyTaskPanelListHandler? list) && EventsController.IsTaskComplete(task) && !EventsController.IsTaskRewardClaimed(task))
            await list.ClaimTaskReward(task, 0);
    }
}
