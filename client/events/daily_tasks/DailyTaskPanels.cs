/*
 * Registers the daily-task panel under its address with its controller and view.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

[Panels]
public static class DailyTaskPanels
{
    [Panel<DailyTaskItemPanelPVC, DailyTaskItemPanelPV>(StackName.Main)]
    public const string DailyTasks = "panels/DailyTasks";
}
