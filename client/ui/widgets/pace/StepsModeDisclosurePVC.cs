namespace Trailvex.Client.UI;

/// <summary>The modal that explains steps mode. Its result is true when the player confirms it.</summary>
public class StepsModeDisclosurePVC : KelvadiPVCModalBehaviour<StepsModeDisclosurePV, bool>
{
    /// <summary>Whether to style the popup as a warning. Set it before each push.</summary>
    public bool inWarningContext;

    /// <summary>Doesn't call the base method, because the popup has no tutorials.</summary>
    public override void ViewDidAppear() => View!.SetAsWarning(inWarningContext);

    public override FrameTask<bool> WaitForModalCompletedOrCancelled() => View!.WaitForModalCompleteOrCancelled();
}
