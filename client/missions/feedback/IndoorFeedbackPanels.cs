using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

/// <summary>The panel that asks for feedback on indoor runs.</summary>
[Panels]
public static class IndoorFeedbackPanels
{
    [Panel<LeaveIndoorFeedbackPVC, LeaveIndoorFeedbackPV>(StackName.Critical)]
    public const string LeaveIndoorFeedback = "panels/LeaveIndoorFeedback";
}
