namespace Trailvex.Client;

// The baseline pace can be set anew, by running or by typing it.
public partial class FindRunScreenPVC
{
    /// <summary>False when the player changes his mind.</summary>
    public async FrameTask<bool> OpenChooseBaselineCalibrationModal()
    {
        try
        {
            switch (await PaceConfigurationPopupController.Instance.PromptUserForPaceConfigurationMethodAsync())
            {
                case ChooseCalibrationMethodModalPVC.ECalibrationMethodResult.ManualCalibration:
                    await OpenManualCalibrationModal();
                    return true;
                case ChooseCalibrationMethodModalPVC.ECalibrationMethodResult.CalibrationMission:
                    await OpenLobby(MissionAreasListHandler.ESpecializedLobbyState.FTUEPaceCalibration);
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

    /// <summary>A player who changes his mind keeps his pace.</summary>
    public async FrameTask OpenManualCalibrationModal()
    {
        try
        {
            var (result, pace) = await PaceConfigurationPopupController.Instance.PromptUserForManualPaceAsync();
            await PaceConfigurationController.Instance.SetBaselineAsync(pace);
            if (result == ManualPaceConfigurationPVC.EManualPaceConfigurationResult.AcceptAndTest)
                await OpenLobby(MissionAreasListHandler.ESpecializedLobbyState.FTUEPaceTesting);
        }
        catch (OperationCanceledException)
        {
        }
    }

    private async FrameTask OpenLobby(MissionAreasListHandler.ESpecializedLobbyState kind)
    {
        DataStore.Set(DataPaths.specializedLobbyPath, kind);
        await pvcHelper.PushMain(lobbyPanel);
    }
}
