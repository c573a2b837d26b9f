using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

// Entry points for recalibrating the baseline pace.
public partial class FindRunScreenPVC
{
    /// <inheritdoc cref="PaceConfigurationPopupController.CalibrateAsync"/>
    public FrameTask<bool> OpenChooseBaselineCalibrationModal() => PaceConfigurationPopupController.Instance.CalibrateAsync();

    /// <inheritdoc cref="PaceConfigurationPopupController.CalibrateByHandAsync"/>
    public FrameTask OpenManualCalibrationModal() => PaceConfigurationPopupController.Instance.CalibrateByHandAsync();
}
