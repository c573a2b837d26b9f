using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

/// <summary>Asks the player to accept the terms and confirm their age before registering.</summary>
public class AgeAndTermsModalPopupPVC : KelvadiPVCModalBehaviour<AgeAndTermsModalPopupPV, AgeAndTermsModalPopupPVC.EAgeAndTermsModalResults>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(AgeAndTermsModalPopupPVC));

    /// <summary>Clears the checkboxes. Call it before each push.</summary>
    public void SetupDetails() => View?.Setup();

    public override async FrameTask<EAgeAndTermsModalResults> WaitForModalCompletedOrCancelled()
    {
        var view = View!;
        return await WaitForView(log) ? view.LastResult : EAgeAndTermsModalResults.Cancelled;
    }

    public enum EAgeAndTermsModalResults
    {
        None = 0,
        Accepted = 1,
        Cancelled = 2,
    }
}
