/*
 * Ties the address of each popup panel to its pair of types and to the main stack, so other code
 * can name a panel by its constant.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>The panels of the daily popup.</summary>
[Panels]
public static class DailyPopupPanels
{
    [Panel<DailyLoginPanelPVC, DailyLoginPanelPV>(StackName.Main)]
    public const string DailyPopup = "panels/DailyPopup";

    [Panel<DailyStepsGoalPanelPVC, DailyStepsGoalPanelPV>(StackName.Main)]
    public const string StepsGoal = "panels/StepsGoal";
}
