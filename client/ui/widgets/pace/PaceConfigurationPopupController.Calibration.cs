using Trailvex.Client.Matchmaking;
using Trailvex.Client.Run;
using static Trailvex.Client.Missions.MissionAreasListHandler;
using static Trailvex.Client.Screens.ManualPaceConfigurationPVC;
using static Trailvex.Client.UI.ChooseCalibrationMethodModalPVC;

namespace Trailvex.Client.UI;

// The ways to a new baseline pace. A question left open changes nothing.
public partial class PaceConfigurationPopupController
{
    /// <summary>On a run or by hand, as the player likes; false without an answer.</summary>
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

    /// <summary>Leads on to a run that tries the pace, if the player wants one.</summary>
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
