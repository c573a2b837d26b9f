/*
 * Turns each button press into a result and ends the popup. The handlers set LastResult before
 * they call OnFinished or OnCancelled, because the waiting ChooseCalibrationMethodModalPVC may
 * read it as soon as the popup ends.
 */
namespace Trailvex.Client.UI;

/// <summary>Offers the two ways to set the baseline pace: by hand or with a calibration run.</summary>
public partial class ChooseCalibrationMethodModalPV : AbstractGenericModalPopupPV<ChooseCalibrationMethodModalPVC, ChooseCalibrationMethodModalPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ChooseCalibrationMethodModalPV));

    /// <summary>
    /// Holds None until a button is pressed.
    /// </summary>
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
        // The caller gets Cancelled whichever value its wait returns: from here if true, from its
        // own fallback if false.
        LastResult = ChooseCalibrationMethodModalPVC.ECalibrationMethodResult.Cancelled;
        OnCancelled();
    }
}
