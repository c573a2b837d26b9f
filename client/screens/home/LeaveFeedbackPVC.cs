/*
 * Hands the feedback popup's outcome to whoever awaits it, straight from the view.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

/// <summary>Asks the player for feedback.</summary>
public class LeaveFeedbackPVC : KelvadiPVCModalBehaviour<LeaveFeedbackPV, bool>
{
    public override FrameTask<bool> WaitForModalCompletedOrCancelled() => View!.WaitForModalCompleteOrCancelled();
}
