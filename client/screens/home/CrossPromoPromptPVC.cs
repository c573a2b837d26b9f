using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

/// <summary>Tells of another game of the same people.</summary>
public class CrossPromoPromptPVC : KelvadiPVCModalBehaviour<CrossPromoPromptPV, bool>
{
    public override FrameTask<bool> WaitForModalCompletedOrCancelled() => View!.WaitForModalCompleteOrCancelled();
}
