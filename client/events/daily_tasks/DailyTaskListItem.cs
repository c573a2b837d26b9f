/*
 * Lays out a display-only task row from TaskRowLayout, passing no tap callback, and keeps its
 * parts in fields. DailyTaskListHandler writes the event, task, tier and texts into them whenever
 * it takes a row from the pool. The same row object can therefore show different tasks over time.
 */
using Trailvex.Client.Missions;
using Trailvex.Client.PlayerScreens;

namespace Trailvex.Client.Events;

/// <summary>The row of a <see cref="DailyTaskListHandler"/>.</summary>
public class DailyTaskListItem : RewardListItem, ILayout<DailyTaskListItem>
{
    internal GameEventDetail dailyEvent = null!;
    internal GameEventTaskDetail task = null!;
    /// <summary>
    /// Stays -1 until the handler assigns it; 1 stands for the progress of tier 1 and the second
    /// reward of the first tier.
    /// </summary>
    internal int index = -1;
    internal Label TaskLabel = null!;
    internal Label RewardLabel = null!;
    internal Image RewardIcon = null!;
    internal SceneObject ProgressRoot = null!;
    internal Label ProgressAmount = null!;
    internal Image ProgressWheel = null!;
    internal SceneObject ClaimBanner = null!;
    internal Outline ClaimOutline = null!;
    internal SceneObject CompletedCheckmark = null!;

    public static Element Layout(DailyTaskListItem v)
    {
        var row = new TaskRowLayout(onSelected: null);
        (v.TaskLabel, v.ProgressRoot, v.ProgressAmount, v.ProgressWheel) = (row.Description, row.ProgressRoot, row.ProgressAmount, row.ProgressWheel);
        (v.RewardIcon, v.RewardLabel, v.CompletedCheckmark) = (row.RewardIcon, row.RewardAmount, row.CompletedCheckmark);
        (v.ClaimBanner, v.ClaimOutline) = (row.ClaimBanner, row.ClaimOutline);
        return row.Root;
    }
}
