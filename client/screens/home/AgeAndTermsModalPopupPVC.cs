using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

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
