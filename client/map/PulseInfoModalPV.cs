using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Map;

/// <summary>What pulses are, in a few words.</summary>
public partial class PulseInfoModalPV : AbstractGenericModalPopupPV<PulseInfoModalPVC, PulseInfoModalPV>
{
    public PulseInfoModalPVC.EPulseInfoModalResult LastResult { get; set; }

    public void OnCompletePressed()
    {
        LastResult = PulseInfoModalPVC.EPulseInfoModalResult.Complete;
        OnFinished();
    }

    public void OnCancelPressed()
    {
        LastResult = PulseInfoModalPVC.EPulseInfoModalResult.Cancelled;
        OnCancelled();
    }
}
