namespace Trailvex.Client;

/// <summary>Lets the player choose another name; true when it has changed.</summary>
public partial class ChangeNamePVC : KelvadiPVCModalBehaviour<ChangeNamePV, bool>
{
    /// <summary>There is nothing to prepare.</summary>
    public void Setup() { }

    public override FrameTask<bool> WaitForModalCompletedOrCancelled() => View!.WaitForModalCompleteOrCancelled();
}
