using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>The panel of the daily tasks.</summary>
[Panels]
public static class DailyTaskPanels
{
    [Panel<DailyTaskItemPanelPVC, DailyTaskItemPanelPV>(StackName.Main)]
    public const string DailyTasks = "panels/DailyTasks";
}
