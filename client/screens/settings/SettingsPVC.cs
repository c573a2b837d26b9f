using static Trailvex.Client.ChooseCalibrationMethodModalPVC;
using static Trailvex.Client.ManualPaceConfigurationPVC;
using static Trailvex.Client.MissionAreasListHandler;

namespace Trailvex.Client;

/// <summary>Opens what the settings lead to.</summary>
public class SettingsPVC : KelvadiPVCBehaviour<SettingsPV>
{
    internal PanelTypeAssetReference lobbyPanel = new("panels/Lobby");
    internal PanelTypeAssetReference indoorPanel = new("panels/IndoorMode");

    /// <summary>Lets the player find the baseline pace anew; false when he leaves the first question.</summary>
    public async FrameTask<bool> OpenPaceModals()
    {
        try
        {
            switch (await PaceConfigurationPopupController.Instance.PromptUserForPaceConfigurationMethodAsync())
            {
                case ECalibrationMethodResult.ManualCalibration:
                    await OpenManualCalibrationModal();
                    return true;
                case ECalibrationMethodResult.CalibrationMission:
                    await OpenLobby(ESpecializedLobbyState.FTUEPaceCalibration);
                    return true;
                default:
                    return false;
            }
        }
        catch (OperationCanceledException)
        {
            return false;
        }
    }

    /// <summary>A player who changes his mind changes nothing.</summary>
    public async FrameTask OpenManualCalibrationModal()
    {
        try
        {
            var (result, pace) = await PaceConfigurationPopupController.Instance.PromptUserForManualPaceAsync();
            await PaceConfigurationController.Instance.SetBaselineAsync(pace);
            if (result == EManualPaceConfigurationResult.AcceptAndTest) await OpenLobby(ESpecializedLobbyState.FTUEPaceTesting);
        }
        catch (OperationCanceledException)
        {
        }
    }

    public async FrameTask StartIndoorMission() => await pvcHelper.PushMain(indoorPanel);

    /// <summary>The lobby reads what it is for when it appears.</summary>
    internal async FrameTask OpenLobby(ESpecializedLobbyState purpose)
    {
        DataStore.Set(DataPaths.specializedLobbyPath, purpose);
        await pvcHelper.PushMain(lobbyPanel);
    }
}
