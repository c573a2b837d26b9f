namespace Trailvex.Client.UI;

/// <summary>True when the player has read it.</summary>
public class StepsModeDisclosurePVC : KelvadiPVCModalBehaviour<StepsModeDisclosurePV, bool>
{
    /// <summary>Set before each push.</summary>
    public bool inWarningContext;

    /// <summary>Not more than this: the popup has no tutorials.</summary>
    public override void ViewDidAppear() => View!.SetAsWarning(inWarningContext);

    public override FrameTask<bool> WaitForModalCompletedOrCancelled() => View!.WaitForModalCompleteOrCancelled();
}
