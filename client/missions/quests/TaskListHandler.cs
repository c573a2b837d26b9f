/*
 * Shows a quest's tasks as pooled rows and runs the claim of a completed one. Layout fetches the
 * assets that the later calls use, so it must run first. CreateOrUpdateFromPool fills a row from
 * the quest and task details, and ShowReward chooses its picture by the reward's type. A tapped
 * row calls back into ClaimTaskReward, which locks the rows, awaits the quest line's controller,
 * and then unlocks those whose reward is still unclaimed.
 */
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

/// <summary>The task rows of one quest.</summary>
public class TaskListHandler : ListHandler, ILayout<TaskListHandler>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(TaskListHandler));

    internal PanelViewControllerProvider mainProvider = null!;
    internal PanelType questLinePanel = null!;
    internal Sprite xpIcon = null!;

    /// <summary>
    /// Read anew on each use, so the loop after a claim goes over the entries as they are then. The
    /// cast throws if an entry is of another type.
    /// </summary>
    private IEnumerable<TaskListItem> Rows => AllEntries.Cast<TaskListItem>();

    public static Element Layout(TaskListHandler v)
    {
        v.mainProvider = Assets.Get<PanelViewControllerProvider>(StackName.Main.ProviderId);
        v.questLinePanel = Assets.Get<PanelType>(QuestPanels.QuestLine);
        v.xpIcon = Assets.Get<Sprite>("art/tokens/xp");
        return v.FillWith<TaskListItem>(Ui.Column().Gap(16));
    }

    public void CreateOrUpdateFromPool(QuestDetail questDetail, QuestTaskDetail taskDetail)
    {
        var row = (TaskListItem)CreateOrUpdateFromPool();
        var (quest, task) = (questDetail.Content!, taskDetail.Content!);
        (row.QuestDetail, row.QuestTaskDetail, row.taskListDetailName) = (questDetail, taskDetail, $"QD: {quest.Name}, TD: {task.Name}");
        var (isClaimable, isClaimed) = (taskDetail.RewardsAvailable, taskDetail.RewardClaimed);

        (row.Description.Text, row.ProgressAmount.Text) = (task.Description, $"{taskDetail.Progress}");
        row.ProgressRoot.SetActive(!isClaimed);
        // The cast keeps the fraction: progress 3 of 4 fills 0.75 of the ring, where whole-number
        // division would give 0.
        row.ProgressWheel.FillAmount = (float)taskDetail.Progress / task.CompletionProgress;
        row.ProgressWheel.Color = taskDetail.IsCompleted ? Palette.Teal : Palette.Sky;
        // Banner and outline mark a reward that can be claimed now, but the button stays enabled
        // until the reward is claimed. A tap on an unfinished task is stopped by the IsCompleted
        // checks instead.
        row.ClaimBanner.SetActive(isClaimable);
        (row.Claim.Interactable, row.ClaimOutline.Enabled) = (!isClaimed, isClaimable);
        row.RewardAmount.SceneObject.SetActive(!isClaimed);
        row.RewardIcon.SceneObject.SetActive(!isClaimed);
        row.CompletedCheckmark.SetActive(isClaimed);
        ShowReward(row, quest.GetTaskEntryFromDetail(taskDetail)!.Reward!);
    }

    /// <summary>No row takes a tap until the claim and its reward pages are over.</summary>
    public async FrameTask ClaimTaskReward(TaskListItem taskListItem)
    {
        // Both early returns come before a row is locked, so they have nothing to undo.
        if (mainProvider.Get<QuestLinePVC>(questLinePanel) is not { } controller)
        {
            log.Error("Not claiming reward, no PVC exists!");
            return;
        }

        // The pattern also fails on a null detail, which a row has once it is back in its pool.
        if (taskListItem.QuestTaskDetail is not { IsCompleted: true })
            return;
        foreach (var row in Rows)
            row.Claim.Interactable = false;
        await controller.ClaimReward(taskListItem);
        // The claimed state is read after the await, so a row whose detail is now claimed stays
        // disabled while the others open again.
        foreach (var row in Rows)
            row.Claim.Interactable = !row.QuestTaskDetail!.RewardClaimed;
    }

    private void ShowReward(TaskListItem row, BaseReward reward)
    {
        row.RewardAmount.Text = $"{reward.Quantity.AsIntOrZero()}";
        // The nested patterns need a loaded value: a currency reward whose value is null falls
        // through to the default and is logged as unsupported.
        switch (reward)
        {
            case VirtualCurrencyReward { Currency: VirtualCurrencyValue { TheValue: { } currency } }:
                row.WhenLoaded(currency.IconReference, ShowIcon);
                break;
            case GearExpReward { Gear: GearValue { TheValue: { } gear } }:
                row.WhenLoaded(gear.SparksItem?.ImageReference, ShowIcon);
                break;
            case PlayerExpReward:
                ShowIcon(xpIcon);
                break;
            default:
                log.Error($"Reward Type: {reward.GetType().Name} is not supported and will not be displayed.");
                break;
        }

        void ShowIcon(Sprite icon) => row.RewardIcon.Sprite = icon;
    }
}
