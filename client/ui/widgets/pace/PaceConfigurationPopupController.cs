using Trailvex.Client.Host;
using Trailvex.Client.Run;
using Trailvex.Client.Screens;
using Trailvex.Client.Utility;
using static Trailvex.Client.Screens.ManualPaceConfigurationPVC;
using static Trailvex.Client.UI.ChooseCalibrationMethodModalPVC;

namespace Trailvex.Client.UI;

/// <summary>
/// Asks players how fast they run. Each prompt has gone when its answer is there, and one without an answer raises an
/// <see cref="OperationCanceledException"/>.
/// </summary>
public partial class PaceConfigurationPopupController : GameController<PaceConfigurationPopupController>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PaceConfigurationPopupController));

    public PanelTypeAssetReference PaceConfigurationMethodModalPanel = null!;
    public PanelTypeAssetReference ManualPaceInputModalPanel = null!;

    /// <summary>By running, or by typing a pace.</summary>
    public async FrameTask<ECalibrationMethodResult> PromptUserForPaceConfigurationMethodAsync()
    {
        ChooseCalibrationMethodModalPVC? modal = null;
        var (displayed, result) = await PVCHelper.Instance
            .MainPVCActionThenPushModal<ChooseCalibrationMethodModalPVC, ChooseCalibrationMethodModalPV, ECalibrationMethodResult>(
                PaceConfigurationMethodModalPanel, pvc => modal = pvc);
        await PopPopupModalInstanceAsync(modal);
        if (displayed && result is not (ECalibrationMethodResult.None or ECalibrationMethodResult.Cancelled))
        {
            log.InfoFormat("User successfully completed the pace calibration method selection prompt (displayed: {0}, result: {1}", displayed, result);
            return result;
        }

        log.WarnFormat("The user cancelled the pace calibration method selection prompt (displayed: {0}, result: {1})", displayed, result);
        throw new OperationCanceledException("The user cancelled the pace calibration method selection prompt.");
    }

    public FrameTask<(EManualPaceConfigurationResult, PaceValue)> PromptUserForManualPaceAsync() =>
        InternalPromptUserForManualPaceInput(isFtue: false, isLobby: false);

    public FrameTask<(EManualPaceConfigurationResult, PaceValue)> PromptUserForManualPaceFromLobbyAsync() =>
        InternalPromptUserForManualPaceInput(isFtue: false, isLobby: true);

    /// <summary>Lets the player type another baseline pace. Without an answer nothing changes.</summary>
    public async FrameTask ChangePaceFromLobbyAsync()
    {
        try
        {
            var (_, pace) = await PromptUserForManualPaceFromLobbyAsync();
            await PaceConfigurationController.Instance.SetBaselineAsync(pace);
        }
        catch (OperationCanceledException)
        {
        }
    }

    /// <summary>For a player's first time.</summary>
    public async FrameTask<PaceValue> PromptUserForFTUEPaceAsync() => (await InternalPromptUserForManualPaceInput(isFtue: true, isLobby: false)).Item2;

    public static FrameTask PopPopupModalInstanceAsyncPublic(IPanelViewController? pvc) => PopPopupModalInstanceAsync(pvc);

    private static async FrameTask PopPopupModalInstanceAsync(IPanelViewController? pvc)
    {
        if (pvc != null)
            await PVCHelper.Instance.PopMain(pvc);
    }

    private async FrameTask<(EManualPaceConfigurationResult, PaceValue)> InternalPromptUserForManualPaceInput(bool isFtue, bool isLobby)
    {
        ManualPaceConfigurationPVC? modal = null;
        var (displayed, (result, pace)) = await PVCHelper.Instance
            .MainPVCActionThenPushModal<ManualPaceConfigurationPVC, ManualPaceConfigurationPV, (EManualPaceConfigurationResult, PaceValue)>(
                ManualPaceInputModalPanel, SetUp);
        await PopPopupModalInstanceAsync(modal);
        if (displayed && result is not (EManualPaceConfigurationResult.None or EManualPaceConfigurationResult.Cancelled))
        {
            log.InfoFormat("User successfully completed the manual pace input prompt (isFtue: {0}, displayed: {1}, result: {2}", isFtue, displayed, result);
            return (result, pace);
        }

        log.WarnFormat("The user cancelled the manual pace input prompt (isFtue: {0}, displayed: {1}, result: {2}", isFtue, displayed, result);
        throw new OperationCanceledException("The pace input prompt was cancelled.");

        void SetUp(ManualPaceConfigurationPVC pvc)
        {
            modal = pvc;
            pvc.SetupDetails(isFtue, isLobby);
        }
    }
}
