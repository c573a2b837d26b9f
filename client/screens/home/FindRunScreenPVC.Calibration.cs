using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

// The baseline pace can be set anew from here.
public partial class FindRunScreenPVC
{
    /// <inheritdoc cref="PaceConfigurationPopupController.CalibrateAsync"/>
    public FrameTask<bool> OpenChooseBaselineCalibrationModal() => PaceConfigurationPopupController.Instance.CalibrateAsync();

    /// <inheritdoc cref="PaceConfigurationPopupController.CalibrateByHandAsync"/>
    public FrameTask OpenManualCalibrationModal() => PaceConfigurationPopupController.Instance.CalibrateByHandAsync();
}
