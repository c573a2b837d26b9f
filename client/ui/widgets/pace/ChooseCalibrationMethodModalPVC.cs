/*
 * Waits for the popup to end and returns the view's LastResult, or Cancelled when the wait reports
 * false.
 */
namespace Trailvex.Client.UI;

/// <summary>Returns the calibration method that the player chose.</summary>
public class ChooseCalibrationMethodModalPVC
    : KelvadiPVCModalBehaviour<ChooseCalibrationMethodModalPV, ChooseCalibrationMethodModalPVC.ECalibrationMethodResult>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ChooseCalibrationMethodModalPVC));

    public override async FrameTask<ECalibrationMethodResult> WaitForModalCompletedOrCancelled()
    {
        // Taken before the wait, so the result comes from the view that was shown even if View
        // changes meanwhile.
        var view = View!;
        return await WaitForView(log) ? view.LastResult : ECalibrationMethodResult.Cancelled;
    }

    public enum ECalibrationMethodResult
    {
        None = 0,
        ManualCalibration = 1,
        CalibrationMission = 2,
        Cancelled = 3,
    }
}
