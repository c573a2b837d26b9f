using Trailvex.Client.Matchmaking;
using Trailvex.Client.Run;
using static Trailvex.Client.Missions.MissionAreasListHandler;
using static Trailvex.Client.Screens.ManualPaceConfigurationPVC;
using static Trailvex.Client.UI.ChooseCalibrationMethodModalPVC;

namespace Trailvex.Client.UI;

// The flows that set a new baseline pace. A cancelled prompt changes nothing.
public partial class PaceConfigurationPopupController
{
    /// <summary>Lets the player choose between a calibration run and manual entry, and starts it. False if the choice is cancelled.</summary>
    public async FrameTask<bool> CalibrateAsync()
    {
        try
        {
            if (await PromptUserForPaceConfigurationMethodAsync() == ECalibrationMethodResult.ManualCalibration)
                await CalibrateByHandAsync();
            else
                await LobbyPVC.OpenFor(ESpecializedLobbyState.FTUEPaceCalibration);
            return true;
        }
        catch (OperationCanceledException)
        {
            return false;
        }
    }

    /// <summary>Prompts for a pace and saves it, then opens the lobby of a test run if the player asked for one.</summary>
    public async FrameTask CalibrateByHandAsync()
    {
        try
        {
            var (result, pace) = await PromptUserForManualPaceAsync();
            await PaceConfigurationController.Instance.SetBaselineAsync(pace);
            if (result == EManualPaceConfigurationResult.AcceptAndTest)
                await LobbyPVC.OpenFor(ESpecializedLobbyState.FTUEPaceTesting);
        }
        catch (OperationCanceledException)
        {
        }
    }
}
