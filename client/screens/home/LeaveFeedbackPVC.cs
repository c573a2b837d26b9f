using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

/// <summary>Asks the player what the game should do better.</summary>
public class LeaveFeedbackPVC : KelvadiPVCModalBehaviour<LeaveFeedbackPV, bool>
{
    public override FrameTask<bool> WaitForModalCompletedOrCancelled() => View!.WaitForModalCompleteOrCancelled();
}
