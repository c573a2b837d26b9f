using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

/// <summary>Advertises another game by the same studio.</summary>
public class CrossPromoPromptPVC : KelvadiPVCModalBehaviour<CrossPromoPromptPV, bool>
{
    public override FrameTask<bool> WaitForModalCompletedOrCancelled() => View!.WaitForModalCompleteOrCancelled();
}
