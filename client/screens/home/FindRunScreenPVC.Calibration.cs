using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

// Entry points for recalibrating the baseline pace.
public partial class FindRunScreenPVC
{
    // The two pace modals. PaceConfigurationPopupController pushes them through its own references.
    internal PanelTypeAssetReference ChooseCalibrationPanel = new(WidgetPanels.ChooseCalibrationMethod);
    internal PanelTypeAssetReference ManualBaselineCalibrationPanel = new(SettingsPanels.ManualPaceConfiguration);

    /// <summary>Its two modals follow each other, and nothing may open between them.</summary>
    private FrameTask<bool> calibration;

    /// <inheritdoc cref="PaceConfigurationPopupController.CalibrateAsync"/>
    public FrameTask<bool> OpenChooseBaselineCalibrationModal() => calibration = PaceConfigurationPopupController.Instance.CalibrateAsync();

    /// <inheritdoc cref="PaceConfigurationPopupController.CalibrateByHandAsync"/>
    public FrameTask OpenManualCalibrationModal() => PaceConfigurationPopupController.Instance.CalibrateByHandAsync();
}
