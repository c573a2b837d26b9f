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
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Asks how the baseline pace is to be found.</summary>
public class ChooseCalibrationMethodModalPVC
    : KelvadiPVCModalBehaviour<ChooseCalibrationMethodModalPV, ChooseCalibrationMethodModalPVC.ECalibrationMethodResult>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ChooseCalibrationMethodModalPVC));

    public override async FrameTask<ECalibrationMethodResult> WaitForModalCompletedOrCancelled()
    {
        var view = View!;
        if (await view.WaitForModalCompleteOrCancelled())
            return view.LastResult;
        log.Info("ChooseCalibrationMethodModalPVC.WaitForModalCompletedOrCancelled: Cancelled modal panel.");
        return ECalibrationMethodResult.Cancelled;
    }

    public enum ECalibrationMethodResult
    {
        None = 0,
        ManualCalibration = 1,
        CalibrationMission = 2,
        Cancelled = 3,
    }
}
