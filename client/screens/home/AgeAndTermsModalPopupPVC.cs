using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

/// <summary>Has the player agree to the terms and confirm the age that an account needs.</summary>
public class AgeAndTermsModalPopupPVC : KelvadiPVCModalBehaviour<AgeAndTermsModalPopupPV, AgeAndTermsModalPopupPVC.EAgeAndTermsModalResults>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(AgeAndTermsModalPopupPVC));

    /// <summary>Clears what was ticked the last time. Called before each push.</summary>
    public void SetupDetails() => View?.Setup();

    public override async FrameTask<EAgeAndTermsModalResults> WaitForModalCompletedOrCancelled()
    {
        var view = View!;
        if (await view.WaitForModalCompleteOrCancelled())
            return view.LastResult;
        log.Info("AgeAndTermsModalPopupPVC.WaitForModalCompletedOrCancelled: Cancelled modal panel.");
        return EAgeAndTermsModalResults.Cancelled;
    }

    public enum EAgeAndTermsModalResults
    {
        None = 0,
        Accepted = 1,
        Cancelled = 2,
    }
}
