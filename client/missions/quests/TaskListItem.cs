using Trailvex.Client.PlayerScreens;

namespace Trailvex.Client.Missions;

/// <summary>The row of one task of a quest. A tap claims its reward once the task is completed.</summary>
public class TaskListItem : RewardListItem, ILayout<TaskListItem>
{
    /// <summary>Names quest and task for diagnostics; never shown.</summary>
    internal string taskListDetailName = "";

    internal Label Description = null!;
    internal SceneObject ProgressRoot = null!;
    internal Label ProgressAmount = null!;
    internal Image ProgressWheel = null!;
    internal Image RewardIcon = null!;
    internal Label RewardAmount = null!;
    internal SceneObject ClaimBanner = null!;
    internal Button Claim = null!;
    internal Outline ClaimOutline = null!;
    internal SceneObject CompletedCheckmark = null!;

    /// <summary>Null while the row is in its pool.</summary>
    public QuestDetail? QuestDetail { get; internal set; }

    /// <inheritdoc cref="QuestDetail"/>
    public QuestTaskDetail? QuestTaskDetail { get; internal set; }

    public static Element Layout(TaskListItem v)
    {
        var row = new TaskRowLayout(v.OnSelected);
        (v.Description, v.ProgressRoot, v.ProgressAmount, v.ProgressWheel) = (row.Description, row.ProgressRoot, row.ProgressAmount, row.ProgressWheel);
        (v.RewardIcon, v.RewardAmount, v.CompletedCheckmark) = (row.RewardIcon, row.RewardAmount, row.CompletedCheckmark);
        (v.ClaimBanner, v.Claim, v.ClaimOutline) = (row.ClaimBanner, row.Button!, row.ClaimOutline);
        return row.Root;
    }

    public void OnSelected()
    {
        if (TryGetListHandler(out TaskListHandler? list) && QuestTaskDetail is { IsCompleted: true })
            list.ClaimTaskReward(this).Forget();
    }

    public override void OnPoolableDespawn()
    {
        base.OnPoolableDespawn();
        (QuestDetail, QuestTaskDetail) = (null, null);
    }

    public override string ToString() => taskListDetailName;
}
