using Trailvex.Client.Run;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>Opens the pace calibration and the indoor mode from the settings.</summary>
public class SettingsPVC : KelvadiPVCBehaviour<SettingsPV>
{
    internal PanelTypeAssetReference indoorPanel = new(RunPanels.IndoorMode);

    /// <inheritdoc cref="PaceConfigurationPopupController.CalibrateAsync"/>
    public FrameTask<bool> OpenPaceModals() => PaceConfigurationPopupController.Instance.CalibrateAsync();

    /// <inheritdoc cref="PaceConfigurationPopupController.CalibrateByHandAsync"/>
    public FrameTask OpenManualCalibrationModal() => PaceConfigurationPopupController.Instance.CalibrateByHandAsync();

    public async FrameTask StartIndoorMission() => await pvcHelper.PushMain(indoorPanel);
}
