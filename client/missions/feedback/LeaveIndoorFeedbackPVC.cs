using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

/// <summary>Asks for feedback on indoor runs. The answer is true when the player has been to the form, false when the player declined.</summary>
public class LeaveIndoorFeedbackPVC : KelvadiPVCModalBehaviour<LeaveIndoorFeedbackPV, bool>
{
    public override FrameTask<bool> WaitForModalCompletedOrCancelled() => View!.WaitForModalCompleteOrCancelled();
}
