namespace Trailvex.Client;

/// <summary>Opens what the settings lead to.</summary>
public class SettingsPVC : KelvadiPVCBehaviour<SettingsPV>
{
    /// <summary>Lets the player find the baseline pace anew; false when he changes his mind.</summary>
    public FrameTask<bool> OpenPaceModals() => throw new NotImplementedException();

    public FrameTask OpenManualCalibrationModal() => throw new NotImplementedException();
    public FrameTask StartIndoorMission() => throw new NotImplementedException();
}
