/*
 * Reports how the pulse popup ended: it waits on the view, passes on the result the view recorded
 * if the modal completed, and answers Cancelled when that wait returns false.
 */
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

/// <summary>Explains what pulses are.</summary>
public class PulseInfoModalPVC : KelvadiPVCModalBehaviour<PulseInfoModalPV, PulseInfoModalPVC.EPulseInfoModalResult>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PulseInfoModalPVC));

    /// <summary>The popup says always the same.</summary>
    public void Setup() { }

    public override async FrameTask<EPulseInfoModalResult> WaitForModalCompletedOrCancelled()
    {
        // Kept in a local so that the result is read from the very view that was awaited.
        var view = View!;
        if (await view.WaitForModalCompleteOrCancelled())
            return view.LastResult;
        log.Info("PulseInfoModalPVC.WaitForModalCompletedOrCancelled: Cancelled modal panel.");
        // LastResult isn't read here, because a modal that ended without a button press may still
        // hold None.
        return EPulseInfoModalResult.Cancelled;
    }

    public enum EPulseInfoModalResult
    {
        None = 0,
        Complete = 1,
        Cancelled = 2,
    }
}
