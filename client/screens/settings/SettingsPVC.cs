namespace Trailvex.Client;

/// <summary>Opens what the settings lead to.</summary>
public class SettingsPVC : KelvadiPVCBehaviour<SettingsPV>
{
    internal PanelTypeAssetReference indoorPanel = new("panels/IndoorMode");

    /// <inheritdoc cref="PaceConfigurationPopupController.CalibrateAsync"/>
    public FrameTask<bool> OpenPaceModals() => PaceConfigurationPopupController.Instance.CalibrateAsync();

    /// <inheritdoc cref="PaceConfigurationPopupController.CalibrateByHandAsync"/>
    public FrameTask OpenManualCalibrationModal() => PaceConfigurationPopupController.Instance.CalibrateByHandAsync();

    public async FrameTask StartIndoorMission() => await pvcHelper.PushMain(indoorPanel);
}
