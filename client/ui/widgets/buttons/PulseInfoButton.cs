/*
 * Pushes the pulse info modal through PVCHelper and turns its outcome into control flow. A caller
 * can await OnPulseInfoAsync as a gate, since the code after the await runs only if the user
 * completed the modal.
 */
using Trailvex.Client.Map;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Opens the modal that explains pulses.</summary>
public class PulseInfoButton : Component
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PulseInfoButton));

    internal PanelTypeAssetReference pulseInfoPanel = null!;

    /// <summary>Shows the modal. Throws <see cref="OperationCanceledException"/> if it is cancelled or can't be shown.</summary>
    public async FrameTask OnPulseInfoAsync()
    {
        var (displayed, result) = await PVCHelper.Instance.PushMainModal<PulseInfoModalPVC, PulseInfoModalPV, PulseInfoModalPVC.EPulseInfoModalResult>(
            pulseInfoPanel, modal => modal.Setup());
        // Both conditions are needed: a modal that wasn't displayed, or that closed with another
        // result, falls through to the exception.
        if (displayed && result == PulseInfoModalPVC.EPulseInfoModalResult.Complete)
        {
            log.InfoFormat("User successfully completed the pulse info modal (displayed: {0}, result: {1}", displayed, result);
            return;
        }

        log.WarnFormat("The user cancelled the pulse info modal (displayed: {0}, result: {1})", displayed, result);
        throw new OperationCanceledException("The user cancelled the pulse info modal.");
    }
}
