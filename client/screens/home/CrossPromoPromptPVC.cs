namespace Trailvex.Client;

/// <summary>Tells of another game of the same people.</summary>
public class CrossPromoPromptPVC : KelvadiPVCModalBehaviour<CrossPromoPromptPV, bool>
{
    public override FrameTask<bool> WaitForModalCompletedOrCancelled() => View!.WaitForModalCompleteOrCancelled();
}
