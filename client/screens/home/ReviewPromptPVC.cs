using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

/// <summary>Asks the player to rate the game in the store.</summary>
public class ReviewPromptPVC : KelvadiPVCModalBehaviour<ReviewPromptPV, bool>
{
    public override FrameTask<bool> WaitForModalCompletedOrCancelled() => View!.WaitForModalCompleteOrCancelled();
}
