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

/// <summary>Offers the ways to find the baseline pace.</summary>
public partial class ChooseCalibrationMethodModalPV : AbstractGenericModalPopupPV<ChooseCalibrationMethodModalPVC, ChooseCalibrationMethodModalPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ChooseCalibrationMethodModalPV));

    public ChooseCalibrationMethodModalPVC.ECalibrationMethodResult LastResult { get; set; }

    public override void OnShowPopup() => log.Info("ChooseCalibrationMethodModalPV.OnShowPopup: showing choose calibration method modal");
    public override void OnHidePopup() => log.Info("ChooseCalibrationMethodModalPV.OnHidePopup: hiding choose calibration method modal");

    public void OnManualPaceCalibrationPressed()
    {
        LastResult = ChooseCalibrationMethodModalPVC.ECalibrationMethodResult.ManualCalibration;
        OnFinished();
    }

    public void OnCalibrationMissionPressed()
    {
        LastResult = ChooseCalibrationMethodModalPVC.ECalibrationMethodResult.CalibrationMission;
        OnFinished();
    }

    public void OnCancelPressed()
    {
        LastResult = ChooseCalibrationMethodModalPVC.ECalibrationMethodResult.Cancelled;
        OnCancelled();
    }
}
