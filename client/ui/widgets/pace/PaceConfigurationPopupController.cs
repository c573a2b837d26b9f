/*
 * Runs two modal prompts, one for choosing a calibration method and one for entering a pace, and
 * turns their outcome into a plain return value. The manual entry points all go through
 * InternalPromptUserForManualPaceInput and differ in the two flags handed to the modal. The push
 * helper gives back a displayed flag and a result, which are checked after the modal has been
 * popped. ChangePaceFromLobbyAsync also saves the pace; the other entry points leave that to their
 * callers.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Run;
using Trailvex.Client.Screens;
using Trailvex.Client.Utility;
using static Trailvex.Client.Screens.ManualPaceConfigurationPVC;
using static Trailvex.Client.UI.ChooseCalibrationMethodModalPVC;

namespace Trailvex.Client.UI;

/// <summary>
/// Shows the pace calibration prompts. Each is popped before it returns, and throws <see cref="OperationCanceledException"/> when it is cancelled.
/// </summary>
public partial class PaceConfigurationPopupController : GameController<PaceConfigurationPopupController>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PaceConfigurationPopupController));

    public PanelTypeAssetReference PaceConfigurationMethodModalPanel = null!;
    public PanelTypeAssetReference ManualPaceInputModalPanel = null!;

    /// <summary>Asks whether to calibrate with a run or by entering a pace.</summary>
    public async FrameTask<ECalibrationMethodResult> PromptUserForPaceConfigurationMethodAsync()
    {
        // Filled by the callback below, because the push returns only the outcome and the pop
        // needs the controller itself. It stays null if the callback doesn't run, and the pop is
        // then skipped.
        ChooseCalibrationMethodModalPVC? modal = null;
        var (displayed, result) = await PVCHelper.Instance
            .MainPVCActionThenPushModal<ChooseCalibrationMethodModalPVC, ChooseCalibrationMethodModalPV, ECalibrationMethodResult>(
                PaceConfigurationMethodModalPanel, pvc => modal = pvc);
        // Popped ahead of the check, so that the path that throws has also removed the modal.
        await PopPopupModalInstanceAsync(modal);
        // The answer counts only if the modal was displayed: (true, Cancelled), (true, None) and
        // (false, anything) all end in the throw.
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

    /// <summary>Prompts for a new baseline pace and saves it. Cancelling changes nothing.</summary>
    public async FrameTask ChangePaceFromLobbyAsync()
    {
        try
        {
            // The result half can be dropped: None and Cancelled throw inside the prompt, so the
            // save below is reached only with a confirmed pace.
            var (_, pace) = await PromptUserForManualPaceFromLobbyAsync();
            await PaceConfigurationController.Instance.SetBaselineAsync(pace);
        }
        catch (OperationCanceledException)
        {
        }
    }

    /// <summary>Prompts for a pace with the first-time version of the modal.</summary>
    public async FrameTask<PaceValue> PromptUserForFTUEPaceAsync() => (await InternalPromptUserForManualPaceInput(isFtue: true, isLobby: false)).Item2;

    /// <summary>
    /// Lets code outside this class pop a modal with the same null check.
    /// </summary>
    public static FrameTask PopPopupModalInstanceAsyncPublic(IPanelViewController? pvc) => PopPopupModalInstanceAsync(pvc);

    private static async FrameTask PopPopupModalInstanceAsync(IPanelViewController? pvc)
    {
        if (pvc != null)
            await PVCHelper.Instance.PopMain(pvc);
    }

    /// <summary>
    /// Returns normally only for a displayed modal with a result other than None or Cancelled, so
    /// callers can use the pace without checking the result again.
    /// </summary>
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

        // Keeps the controller for the pop above and hands both flags to the modal.
        void SetUp(ManualPaceConfigurationPVC pvc)
        {
            modal = pvc;
            pvc.SetupDetails(isFtue, isLobby);
        }
    }
}
